/*
 * Supplies the largest FAQ theme, on getting care reimbursed, from the claim form to the payment.
 * Following a claim is the one subject split by audience: members read where to find its progress,
 * visitors why that takes an account. The other eleven questions carry no audience and reach both.
 * Some answers go beyond paragraphs, with a bulleted list of documents and a table of statuses, so
 * whatever displays them has to cope with lists and tables as well.
 */
import type { Topic } from './Topic.ts';

/**
 * Being first in the list of faqContent(), this topic gets id 1, and its thirteen questions get
 * ids 100 to 112 with Order 1 to 13. The split pair is 103 for members and 104 for visitors, which
 * leaves twelve questions for each audience. A question inserted in the middle renumbers those
 * after it, while one added at the end gets 113 and leaves the others alone. The status table is
 * written out separately in each language, so a change to a status label or its meaning has to be
 * made in both, row by row.
 */
export const reimbursements: Topic = {
  icon: 'faq-remboursements.png',
  name: { fr: 'Remboursements', ar: 'التعويضات' },
  description: {
    fr: 'Dépôt, suivi et paiement de vos dossiers maladie, du premier jour au virement',
    ar: 'إيداع ملفات المرض وتتبعها وأداؤها',
  },
  questions: [
    {
      question: {
        fr: 'Comment demander le remboursement de mes soins ?',
        ar: 'كيف أطلب التعويض عن علاجاتي؟',
      },
      answer: {
        fr: '<p>Remplissez la feuille de soins avec votre médecin, joignez les originaux et remettez le tout à votre employeur ou à votre courtier. Le dossier apparaît dans l’application dès que nous l’avons reçu.</p>',
        ar: '<p>املؤوا ورقة العلاجات مع طبيبكم، وأرفقوا بها الوثائق الأصلية، ثم سلموا الملف إلى مشغّلكم أو وسيطكم. يظهر الملف في التطبيق فور توصلنا به.</p>',
      },
    },
    {
      question: {
        fr: 'Quels documents dois-je joindre à ma feuille de soins ?',
        ar: 'ما الوثائق التي يجب إرفاقها بورقة العلاجات؟',
      },
      answer: {
        fr: '<p>Selon les soins reçus :</p><ul><li>l’ordonnance et les codes-barres des médicaments ;</li><li>la facture originale et datée ;</li><li>la prescription et le résultat des examens ;</li><li>pour l’optique, la prescription des verres.</li></ul>',
        ar: '<p>حسب العلاجات:</p><ul><li>الوصفة الطبية والرموز الشريطية للأدوية؛</li><li>الفاتورة الأصلية المؤرخة؛</li><li>وصفة الفحوص ونتائجها؛</li><li>بالنسبة للنظارات، وصفة العدسات.</li></ul>',
      },
    },
    {
      question: {
        fr: 'Sous quel délai suis-je remboursé ?',
        ar: 'متى أتوصل بالتعويض؟',
      },
      answer: {
        fr: '<p>Un dossier complet est traité dans l’ordre d’arrivée. Un document manquant ou une contre-visite allonge le délai : vérifiez régulièrement le statut de votre dossier.</p>',
        ar: '<p>تتم معالجة الملفات الكاملة حسب ترتيب وصولها. أي وثيقة ناقصة أو فحص مضاد يطيل المدة، لذلك راجعوا حالة ملفكم بانتظام.</p>',
      },
    },
    {
      audience: 'members',
      question: {
        fr: 'Où suivre l’avancement de mon dossier ?',
        ar: 'أين أتتبع تقدم ملفي؟',
      },
      answer: {
        fr: '<p>Ouvrez l’onglet <strong>Remboursements</strong>. Vous pouvez filtrer la liste par bénéficiaire, par statut ou par date, puis toucher un dossier pour voir son détail.</p>',
        ar: '<p>افتحوا علامة التبويب <strong>التعويضات</strong>. يمكنكم تصفية القائمة حسب المستفيد أو الحالة أو التاريخ، ثم النقر على الملف للاطلاع على تفاصيله.</p>',
      },
    },
    {
      audience: 'visitors',
      question: {
        fr: 'Puis-je suivre mes remboursements sans compte ?',
        ar: 'هل يمكنني تتبع تعويضاتي دون حساب؟',
      },
      answer: {
        fr: '<p>Non : vos dossiers contiennent des données de santé et ne s’ouvrent qu’après connexion. La création d’un compte prend quelques minutes avec votre numéro d’affiliation.</p>',
        ar: '<p>لا، فملفاتكم تتضمن معطيات صحية ولا تُفتح إلا بعد تسجيل الدخول. إنشاء الحساب يستغرق بضع دقائق باستعمال رقم الانخراط.</p>',
      },
    },
    {
      question: {
        fr: 'Que signifient les statuts d’un dossier ?',
        ar: 'ماذا تعني حالات الملف؟',
      },
      answer: {
        fr: '<table><thead><tr><th>Statut</th><th>Ce que cela veut dire</th></tr></thead><tbody><tr><td>Déposé</td><td>Nous avons reçu votre dossier.</td></tr><tr><td>En cours</td><td>Un gestionnaire l’étudie.</td></tr><tr><td>Remboursé</td><td>Le paiement est parti.</td></tr><tr><td>Rejeté</td><td>Le motif figure dans le détail.</td></tr></tbody></table>',
        ar: '<table><thead><tr><th>الحالة</th><th>معناها</th></tr></thead><tbody><tr><td>تم الإيداع</td><td>توصلنا بملفكم.</td></tr><tr><td>قيد المعالجة</td><td>يدرس الملفَ أحدُ المكلفين.</td></tr><tr><td>تم تعويضه</td><td>تم إرسال المبلغ.</td></tr><tr><td>مرفوض</td><td>السبب مبين في تفاصيل الملف.</td></tr></tbody></table>',
      },
    },
    {
      question: {
        fr: 'On me demande un document manquant : comment l’envoyer ?',
        ar: 'طُلبت مني وثيقة ناقصة، كيف أرسلها؟',
      },
      answer: {
        fr: '<p>Connectez-vous, ouvrez le dossier concerné et ajoutez une photo ou un PDF en face de chaque document demandé. Vérifiez que le texte est lisible avant d’envoyer.</p>',
        ar: '<p>سجلوا الدخول، وافتحوا الملف المعني، ثم أضيفوا صورة أو ملف PDF أمام كل وثيقة مطلوبة. تأكدوا من وضوح النص قبل الإرسال.</p>',
      },
    },
    {
      question: {
        fr: 'Pourquoi le montant remboursé est-il inférieur à mes frais ?',
        ar: 'لماذا يقل مبلغ التعويض عن المصاريف التي دفعتها؟',
      },
      answer: {
        fr: '<p>Chaque soin a une base de remboursement, un taux et parfois un plafond annuel, fixés par votre contrat. Votre décompte indique ces montants ligne par ligne.</p>',
        ar: '<p>لكل علاج أساس للتعويض ونسبة، وأحيانا سقف سنوي، يحددها عقدكم. يبين كشف التعويض هذه المبالغ سطرا بسطر.</p>',
      },
    },
    {
      question: { fr: 'Où trouver mon décompte ?', ar: 'أين أجد كشف التعويض؟' },
      answer: {
        fr: '<p>Dans le détail d’un dossier remboursé, touchez <strong>Décompte de remboursement</strong>. Le document s’ouvre sur votre téléphone et peut être transmis à une autre mutuelle.</p>',
        ar: '<p>في تفاصيل الملف الذي تم تعويضه، انقروا على <strong>كشف التعويض</strong>. تُفتح الوثيقة في هاتفكم ويمكن إرسالها إلى تعاضدية أخرى.</p>',
      },
    },
    {
      question: { fr: 'Qu’est-ce qu’une contre-visite ?', ar: 'ما هو الفحص المضاد؟' },
      answer: {
        fr: '<p>Pour certains soins, un médecin-conseil vérifie les soins réalisés, à son cabinet ou sur dossier. Le détail de votre dossier donne ses coordonnées : prenez rendez-vous sans attendre.</p>',
        ar: '<p>في بعض العلاجات، يتحقق الطبيب المستشار من العلاجات المنجزة، في عيادته أو من خلال الملف. تجدون معلومات الاتصال به في تفاصيل ملفكم، فبادروا إلى أخذ موعد.</p>',
      },
    },
    {
      question: { fr: 'Mon dossier est rejeté : que faire ?', ar: 'رُفض ملفي، ماذا أفعل؟' },
      answer: {
        fr: '<p>Lisez le motif dans le détail du dossier. Si vous pensez qu’il y a une erreur, envoyez une réclamation depuis <strong>Besoin d’aide</strong> en indiquant le numéro du dossier.</p>',
        ar: '<p>اطلعوا على السبب في تفاصيل الملف. إذا كنتم ترون أن هناك خطأ، أرسلوا شكاية من قسم <strong>هل تحتاجون إلى مساعدة</strong> مع ذكر رقم الملف.</p>',
      },
    },
    {
      question: {
        fr: 'Comment changer le compte sur lequel je suis remboursé ?',
        ar: 'كيف أغير الحساب البنكي الذي أتوصل فيه بالتعويض؟',
      },
      answer: {
        fr: '<p>Depuis votre profil, choisissez <strong>Modifier mon RIB</strong> et joignez un relevé d’identité bancaire à votre nom. L’ancien compte reste utilisé jusqu’à la validation du nouveau.</p>',
        ar: '<p>من ملفكم الشخصي، اختاروا <strong>تغيير كشف الهوية البنكية (RIB)</strong> وأرفقوا كشفا باسمكم. يبقى الحساب القديم معتمدا إلى حين المصادقة على الجديد.</p>',
      },
    },
    {
      question: {
        fr: 'Des soins reçus à l’étranger sont-ils remboursés ?',
        ar: 'هل يتم التعويض عن العلاجات المتلقاة في الخارج؟',
      },
      answer: {
        fr: '<p>Cela dépend de votre contrat. Gardez les factures acquittées et l’ordonnance, et demandez-nous avant votre départ ce qui est couvert.</p>',
        ar: '<p>يتوقف ذلك على عقدكم. احتفظوا بالفواتير المؤداة والوصفة الطبية، واسألونا قبل سفركم عما هو مشمول بالتأمين.</p>',
      },
    },
  ],
};
