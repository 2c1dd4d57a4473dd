/*
 * Supplies the FAQ theme on practical services: duty pharmacies, approved care centres,
 * appointments, emergencies and reaching an adviser. The first four questions are open to both
 * audiences, and the last is for members. The type Topic requires both languages for each text, so
 * an entry with one of them missing does not pass type checking.
 */
import type { Topic } from './Topic.ts';

/**
 * As last of the seven topics, its questions get ids 700 to 704. The members' question comes at
 * the end, so visitors are left with Order 1 to 4 without a gap. Its answer sends the reader to a
 * menu entry, which is why it is closed to visitors. The icon is a bare file name: media() puts
 * /uploads/ in front, giving /uploads/faq-services.png, so a path written here would end up
 * doubled.
 */
export const services: Topic = {
  icon: 'faq-services.png',
  name: { fr: 'Services utiles', ar: 'خدمات مفيدة' },
  description: {
    fr: 'Pharmacies, centres de soins, rendez-vous et urgences',
    ar: 'الصيدليات ومراكز العلاج والمواعيد والطوارئ',
  },
  questions: [
    {
      question: {
        fr: 'Comment trouver une pharmacie de garde ?',
        ar: 'كيف أجد صيدلية الحراسة؟',
      },
      answer: {
        fr: '<p>Ouvrez <strong>Pharmacies de garde</strong> et cherchez autour de vous ou par ville. Appelez avant de vous déplacer : les gardes peuvent changer.</p>',
        ar: '<p>افتحوا <strong>صيدليات الحراسة</strong> وابحثوا بالقرب منكم أو حسب المدينة. اتصلوا قبل التنقل، فقد تتغير الحراسة.</p>',
      },
    },
    {
      question: {
        fr: 'À quoi sert un centre de soins agréé ?',
        ar: 'ما فائدة مركز العلاج المعتمد؟',
      },
      answer: {
        fr: '<p>Il a passé un accord avec nous : avec une prise en charge, vous n’avancez pas les frais couverts.</p>',
        ar: '<p>تربطه بنا اتفاقية: مع التكفّل، لا تدفعون مسبقا المصاريف المشمولة بالتأمين.</p>',
      },
    },
    {
      question: {
        fr: 'Comment prendre rendez-vous avec un médecin ?',
        ar: 'كيف آخذ موعدا مع طبيب؟',
      },
      answer: {
        fr: '<p>Choisissez une spécialité et une ville, puis un médecin et une heure libre. Le médecin confirme ensuite votre demande par SMS.</p>',
        ar: '<p>اختاروا التخصص والمدينة، ثم الطبيب وساعة شاغرة. بعد ذلك يؤكد الطبيب طلبكم عبر رسالة قصيرة.</p>',
      },
    },
    {
      question: { fr: 'Quand appeler Lumo SOS ?', ar: 'متى أتصل بخدمة Lumo SOS؟' },
      answer: {
        fr: '<p>En cas d’urgence médicale, à toute heure : un médecin vous répond, évalue la situation et envoie l’aide nécessaire.</p>',
        ar: '<p>عند الطوارئ الطبية، في أي ساعة: يجيبكم طبيب، ويقيّم الحالة، ويرسل المساعدة اللازمة.</p>',
      },
    },
    {
      audience: 'members',
      question: { fr: 'Comment joindre un conseiller ?', ar: 'كيف أتواصل مع مستشار؟' },
      answer: {
        fr: '<p>Écrivez-nous depuis <strong>Besoin d’aide</strong> dans le menu et choisissez une réponse par téléphone ou par e-mail.</p>',
        ar: '<p>راسلونا من قسم <strong>هل تحتاجون إلى مساعدة</strong> في القائمة، واختاروا الجواب عبر الهاتف أو البريد الإلكتروني.</p>',
      },
    },
  ],
};
