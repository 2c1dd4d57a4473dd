/*
 * Supplies the FAQ theme on approvals given before a hospital stay. Making a request works
 * differently with and without an account, so that subject is split into two questions, one for
 * each audience, while the other four are shared. faqContent() sends all six together with their
 * flags; nothing is left out on the basis of who is asking.
 */
import type { Topic } from './Topic.ts';

/**
 * As second topic, its questions get ids 200 to 205. The pair on making a request sits at 201 for
 * members and 202 for visitors. Keep the two in step when the procedure changes, since each reader
 * is meant to see only one of them. Order is counted before such a selection, so it has gaps:
 * members have 1, 2, 4, 5, 6 and visitors 1, 3, 4, 5, 6. It serves for sorting, not as a number to
 * show. Answers are HTML, so a literal < or & in the text has to be escaped.
 */
export const priorApprovals: Topic = {
  icon: 'faq-prises-en-charge.png',
  name: { fr: 'Prises en charge avant une hospitalisation', ar: 'التكفّل قبل الاستشفاء' },
  description: {
    fr: 'Ne pas avancer les frais d’une hospitalisation ou d’un examen',
    ar: 'لتفادي دفع مصاريف الاستشفاء أو الفحوص مسبقا',
  },
  questions: [
    {
      question: { fr: 'Qu’est-ce qu’une prise en charge ?', ar: 'ما هو التكفّل؟' },
      answer: {
        fr: '<p>C’est notre accord, donné avant les soins, de payer directement l’établissement. Vous ne réglez que la part qui reste à votre charge.</p>',
        ar: '<p>هو موافقتنا، قبل العلاج، على الأداء مباشرة للمؤسسة الصحية. ولا تدفعون إلا الجزء المتبقي على عاتقكم.</p>',
      },
    },
    {
      audience: 'members',
      question: {
        fr: 'Comment faire ma demande dans l’application ?',
        ar: 'كيف أقدم طلبي عبر التطبيق؟',
      },
      answer: {
        fr: '<p>Dans l’onglet des prises en charge, touchez le bouton d’ajout, choisissez le bénéficiaire, décrivez les soins prévus et joignez les documents du médecin.</p>',
        ar: '<p>في علامة تبويب التكفّل، انقروا على زر الإضافة، واختاروا المستفيد، ثم صفوا العلاجات المقررة وأرفقوا وثائق الطبيب.</p>',
      },
    },
    {
      audience: 'visitors',
      question: {
        fr: 'Puis-je demander une prise en charge sans compte ?',
        ar: 'هل يمكنني طلب التكفّل دون حساب؟',
      },
      answer: {
        fr: '<p>Oui, si votre contrat le permet : depuis l’accueil, indiquez l’identité de l’adhérent, le bénéficiaire et les soins, puis joignez les documents. Un SMS vous informe de la suite.</p>',
        ar: '<p>نعم، إذا كان عقدكم يسمح بذلك: من الصفحة الأولى، أدخلوا هوية المنخرط والمستفيد والعلاجات، ثم أرفقوا الوثائق. ستُخبَرون بالنتيجة عبر رسالة قصيرة.</p>',
      },
    },
    {
      question: {
        fr: 'Quels documents fournir avec la demande ?',
        ar: 'ما الوثائق المطلوبة مع الطلب؟',
      },
      answer: {
        fr: '<p>En général la prescription, un compte rendu médical et le devis de l’établissement. Le formulaire indique les documents obligatoires pour vos soins.</p>',
        ar: '<p>عادة الوصفة الطبية وتقرير طبي وعرض أسعار المؤسسة. تبين الاستمارة الوثائق الإلزامية حسب علاجاتكم.</p>',
      },
    },
    {
      question: { fr: 'Puis-je annuler ma demande ?', ar: 'هل يمكنني إلغاء طلبي؟' },
      answer: {
        fr: '<p>Oui. Si les soins n’ont pas eu lieu, annulez la demande depuis son détail pour que la somme ne soit pas retenue sur vos garanties.</p>',
        ar: '<p>نعم. إذا لم يتم العلاج، ألغوا الطلب من صفحة تفاصيله حتى لا يُخصم المبلغ من ضماناتكم.</p>',
      },
    },
    {
      question: {
        fr: 'Que faire en cas d’hospitalisation en urgence ?',
        ar: 'ماذا أفعل عند الاستشفاء المستعجل؟',
      },
      answer: {
        fr: '<p>Soignez-vous d’abord. Présentez votre numéro d’affiliation à l’établissement, qui nous contactera, et appelez <strong>Lumo SOS</strong> si vous avez besoin d’un transport.</p>',
        ar: '<p>العلاج أولا. قدموا رقم الانخراط للمؤسسة التي ستتصل بنا، واتصلوا بخدمة <strong>Lumo SOS</strong> إذا احتجتم إلى وسيلة نقل.</p>',
      },
    },
  ],
};
