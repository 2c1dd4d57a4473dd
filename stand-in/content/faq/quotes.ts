/*
 * Supplies the FAQ theme on having a quote approved before treatment. The questions follow the
 * course of a request: which care needs it, how to submit the quote, what it must contain and what
 * remains to be done once it is approved. Only the submission is reserved for members.
 */
import type { Topic } from './Topic.ts';

/**
 * As third topic, its four questions get ids 300 to 303. Question 301 describes steps that start
 * from the dashboard, hence the audience 'members', which gives connected true and anonymous
 * false. Visitors are left with three questions, whose Order values are 1, 3 and 4. No question
 * names contract types, so faqContent() attaches all seven to each.
 */
export const quotes: Topic = {
  icon: 'faq-devis.png',
  name: { fr: 'Accords sur devis', ar: 'الموافقة على عروض الأسعار' },
  description: {
    fr: 'Connaître votre remboursement avant de vous engager',
    ar: 'معرفة مبلغ التعويض قبل الالتزام',
  },
  questions: [
    {
      question: {
        fr: 'Pour quels soins faut-il un accord sur devis ?',
        ar: 'ما العلاجات التي تتطلب الموافقة على عرض الأسعار؟',
      },
      answer: {
        fr: '<p>Surtout les lunettes, les prothèses et soins dentaires coûteux, et certains actes médicaux en série comme la rééducation. Votre contrat en donne la liste.</p>',
        ar: '<p>خصوصا النظارات، وتركيبات الأسنان وعلاجاتها المكلفة، وبعض الحصص الطبية المتسلسلة مثل الترويض. تجدون القائمة في عقدكم.</p>',
      },
    },
    {
      audience: 'members',
      question: { fr: 'Comment déposer un devis ?', ar: 'كيف أودع عرض الأسعار؟' },
      answer: {
        fr: '<p>Depuis le tableau de bord, choisissez le dépôt d’un devis, sélectionnez le bénéficiaire et la nature des soins, puis prenez le devis en photo.</p>',
        ar: '<p>من لوحة القيادة، اختاروا إيداع عرض الأسعار، وحددوا المستفيد وطبيعة العلاج، ثم التقطوا صورة للعرض.</p>',
      },
    },
    {
      question: {
        fr: 'Que doit contenir le devis ?',
        ar: 'ماذا يجب أن يتضمن عرض الأسعار؟',
      },
      answer: {
        fr: '<p>Le nom du patient, la date, le détail des actes et leur prix, ainsi que le cachet et la signature du praticien.</p>',
        ar: '<p>اسم المريض والتاريخ وتفاصيل العلاجات وأثمنتها، إضافة إلى خاتم الممارس وتوقيعه.</p>',
      },
    },
    {
      question: {
        fr: 'Mon devis est accordé : suis-je remboursé automatiquement ?',
        ar: 'تمت الموافقة على عرض الأسعار، هل يتم التعويض تلقائيا؟',
      },
      answer: {
        fr: '<p>Non. L’accord vous dit ce qui sera remboursé. Après les soins, déposez la feuille de soins et la facture comme pour tout autre dossier.</p>',
        ar: '<p>لا. الموافقة تخبركم بالمبلغ الذي سيتم تعويضه. بعد العلاج، أودعوا ورقة العلاجات والفاتورة كما في أي ملف آخر.</p>',
      },
    },
  ],
};
