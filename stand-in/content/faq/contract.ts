/*
 * Supplies the FAQ theme on the contract and the people it covers. Four of the five questions are
 * open to both audiences and all contract types; the one on the membership certificate is narrowed
 * on both counts. Its type list is computed from contractTypes once, when the module loads, and
 * faqContent() passes it on in place of the default.
 */
import { contractTypes } from '../contractTypes.ts';
import type { Topic } from './Topic.ts';

/**
 * As fifth topic, its questions get ids 500 to 504. The certificate question, 502, filters one
 * name out of the seven contract types and keeps six: the first two and the four complementary
 * ones. Excluding by name means that a type added to contractTypes is offered this question
 * without a change here. The comparison is exact, so the string must be spelled as in
 * contractTypes; otherwise nothing is filtered out and all seven remain.
 */
export const contract: Topic = {
  icon: 'faq-contrat.png',
  name: { fr: 'Contrat et bénéficiaires', ar: 'العقد والمستفيدون' },
  description: {
    fr: 'Qui est couvert, depuis quand et comment le prouver',
    ar: 'من يشمله التأمين، ومنذ متى، وكيف يتم إثبات ذلك',
  },
  questions: [
    {
      question: { fr: 'Qui est couvert par mon contrat ?', ar: 'من يشمله عقدي؟' },
      answer: {
        fr: '<p>Vous-même et, si votre contrat le prévoit, votre conjoint et vos enfants à charge. Leur liste figure dans votre profil.</p>',
        ar: '<p>أنتم، وكذلك الزوج(ة) والأبناء المكفولون إذا نص العقد على ذلك. تجدون القائمة في ملفكم الشخصي.</p>',
      },
    },
    {
      question: {
        fr: 'Comment ajouter mon conjoint ou un enfant ?',
        ar: 'كيف أضيف زوجي (زوجتي) أو أحد أبنائي؟',
      },
      answer: {
        fr: '<p>Adressez-vous à votre employeur avec l’acte de mariage ou de naissance. Il nous transmet la demande, et le nouveau bénéficiaire apparaît dans l’application.</p>',
        ar: '<p>توجهوا إلى مشغّلكم مع عقد الزواج أو رسم الولادة. يرسل إلينا الطلب، ثم يظهر المستفيد الجديد في التطبيق.</p>',
      },
    },
    {
      audience: 'members',
      contractTypes: contractTypes.filter((type) => type !== 'VER IZUV'),
      question: {
        fr: 'Comment obtenir mon certificat d’adhésion ?',
        ar: 'كيف أحصل على شهادة الانخراط؟',
      },
      answer: {
        fr: '<p>Il se télécharge depuis les documents du tableau de bord, à tout moment.</p>',
        ar: '<p>يمكن تحميلها في أي وقت من قسم الوثائق في لوحة القيادة.</p>',
      },
    },
    {
      question: {
        fr: 'Ma garantie est suspendue : qu’est-ce que cela change ?',
        ar: 'ضماني معلق، ماذا يعني ذلك؟',
      },
      answer: {
        fr: '<p>Les soins reçus pendant la suspension ne sont pas remboursés. Vos anciens dossiers restent consultables. Votre employeur peut vous en donner la raison.</p>',
        ar: '<p>لا يتم التعويض عن العلاجات المتلقاة خلال فترة التعليق، وتبقى ملفاتكم السابقة متاحة. يمكن لمشغّلكم أن يخبركم بالسبب.</p>',
      },
    },
    {
      question: {
        fr: 'Je quitte mon employeur : suis-je encore couvert ?',
        ar: 'سأغادر مشغّلي، هل يستمر التأمين؟',
      },
      answer: {
        fr: '<p>Le contrat collectif prend fin avec votre départ, à la date communiquée par votre employeur. Déposez vos derniers dossiers sans attendre.</p>',
        ar: '<p>ينتهي العقد الجماعي بمغادرتكم، في التاريخ الذي يحدده مشغّلكم. بادروا إلى إيداع ملفاتكم الأخيرة.</p>',
      },
    },
  ],
};
