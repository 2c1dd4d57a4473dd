/*
 * Supplies the FAQ theme on complementary insurance, limited to readers whose contract includes
 * it. The shared object forThoseCovered is spread into each question, which sets the audience and
 * the contract types in one place. faqContent() then writes those four type names beside the
 * question instead of its default of all seven.
 */
import { complementaryTypes } from '../contractTypes.ts';
import type { Topic } from './Topic.ts';

/** Visitors, and members without a complementary contract, find no question here. */
const forThoseCovered = { audience: 'members', contractTypes: complementaryTypes } as const;

/**
 * A question added here needs the spread as well: without it, audience and contractTypes are
 * absent, and faqContent() reads that as open to visitors and to every contract type. A property
 * written after the spread would override the shared one. There is no description, so faqContent()
 * sends null for it. As fourth topic, its questions get ids 400 to 403. The topic itself is still
 * sent to everybody, since the restriction sits on the questions alone.
 */
export const complementary: Topic = {
  icon: 'faq-complementaire.png',
  name: { fr: 'Assurance complémentaire', ar: 'التأمين التكميلي' },
  questions: [
    {
      ...forThoseCovered,
      question: {
        fr: 'Que rembourse ma complémentaire ?',
        ar: 'ماذا يعوض التأمين التكميلي؟',
      },
      answer: {
        fr: '<p>Elle complète, selon votre contrat, ce que votre régime de base a déjà remboursé, sans dépasser les frais que vous avez engagés.</p>',
        ar: '<p>يكمل، حسب عقدكم، ما عوضه نظامكم الأساسي، دون أن يتجاوز المصاريف المدفوعة.</p>',
      },
    },
    {
      ...forThoseCovered,
      question: {
        fr: 'Comment déposer un dossier complémentaire ?',
        ar: 'كيف أودع ملفا تكميليا؟',
      },
      answer: {
        fr: '<p>Touchez <strong>Déposer un dossier AMC</strong> sur l’accueil, choisissez le bénéficiaire, indiquez les frais engagés et joignez le décompte de votre régime de base.</p>',
        ar: '<p>انقروا على <strong>إيداع ملف تكميلي</strong> في الصفحة الرئيسية، واختاروا المستفيد، وأدخلوا المصاريف المدفوعة، ثم أرفقوا كشف تعويض نظامكم الأساسي.</p>',
      },
    },
    {
      ...forThoseCovered,
      question: {
        fr: 'Dois-je attendre le décompte de mon régime de base ?',
        ar: 'هل يجب انتظار كشف تعويض النظام الأساسي؟',
      },
      answer: {
        fr: '<p>Oui : sans ce décompte, nous ne pouvons pas calculer le complément et votre dossier reste en attente de documents.</p>',
        ar: '<p>نعم، فبدون هذا الكشف لا يمكننا حساب المبلغ التكميلي، ويبقى ملفكم في انتظار الوثائق.</p>',
      },
    },
    {
      ...forThoseCovered,
      question: {
        fr: 'Puis-je corriger un dossier déjà déposé ?',
        ar: 'هل يمكنني تصحيح ملف سبق إيداعه؟',
      },
      answer: {
        fr: '<p>Oui, tant que son traitement n’a pas commencé : ouvrez le dossier, touchez <strong>Modifier</strong>, puis enregistrez.</p>',
        ar: '<p>نعم، ما دامت معالجته لم تبدأ: افتحوا الملف، وانقروا على <strong>تعديل</strong>، ثم احفظوا التغييرات.</p>',
      },
    },
  ],
};
