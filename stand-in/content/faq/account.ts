/*
 * Supplies the FAQ theme on accounts and signing in, as plain data in French and Arabic.
 * faqContent() picks one language from each pair and turns audience into two flags, one for
 * connected and one for anonymous readers. Two questions are for visitors, one is for members and
 * three, having no audience, are for both.
 */
import type { Topic } from './Topic.ts';

/**
 * The order of the questions matters, because faqContent() derives their ids and Order from it.
 * This topic is sixth in its list, so the six questions get ids 600 to 605 and Order 1 to 6. The
 * first two explain how to create an account and how to recover a password, so they are kept for
 * visitors: connected becomes false and anonymous true. The question on changing the phone number
 * is the reverse, since its answer starts from a menu entry for members. Visitors are thus offered
 * five questions and members four.
 */
export const account: Topic = {
  icon: 'faq-compte.png',
  name: { fr: 'Compte et connexion', ar: 'الحساب وتسجيل الدخول' },
  description: {
    fr: 'Identifiant, mot de passe et sécurité',
    ar: 'المعرّف وكلمة المرور والأمان',
  },
  questions: [
    {
      audience: 'visitors',
      question: { fr: 'Comment créer mon compte ?', ar: 'كيف أنشئ حسابي؟' },
      answer: {
        fr: '<p>Touchez <strong>Créer un nouveau compte</strong>, saisissez les informations qui figurent sur votre carte d’adhérent, puis le code reçu par SMS. Votre numéro de téléphone devient votre identifiant.</p>',
        ar: '<p>انقروا على <strong>إنشاء حساب جديد</strong>، وأدخلوا المعلومات الواردة في بطاقة المنخرط، ثم الرمز الذي تتوصلون به عبر رسالة قصيرة. يصبح رقم هاتفكم هو المعرّف.</p>',
      },
    },
    {
      audience: 'visitors',
      question: { fr: 'J’ai oublié mon mot de passe.', ar: 'نسيت كلمة المرور.' },
      answer: {
        fr: '<p>Sur l’écran de connexion, touchez <strong>Mot de passe oublié</strong>. Un code envoyé par SMS vous permet d’en choisir un nouveau.</p>',
        ar: '<p>في شاشة تسجيل الدخول، انقروا على <strong>نسيت كلمة المرور</strong>. ستتوصلون برمز عبر رسالة قصيرة لاختيار كلمة جديدة.</p>',
      },
    },
    {
      question: {
        fr: 'Je ne reçois pas le code par SMS.',
        ar: 'لا أتوصل بالرمز عبر الرسائل القصيرة.',
      },
      answer: {
        fr: '<p>Vérifiez le numéro saisi et votre réseau, attendez une minute, puis demandez un nouveau code. Seul le dernier code reçu est valable.</p>',
        ar: '<p>تحققوا من الرقم ومن الشبكة، وانتظروا دقيقة، ثم اطلبوا رمزا جديدا. الرمز الأخير وحده صالح.</p>',
      },
    },
    {
      audience: 'members',
      question: {
        fr: 'Comment changer de numéro de téléphone ?',
        ar: 'كيف أغير رقم هاتفي؟',
      },
      answer: {
        fr: '<p>Ouvrez <strong>Modifier mon identifiant</strong> dans le menu. Gardez une pièce d’identité à portée de main : une photo peut vous être demandée.</p>',
        ar: '<p>افتحوا <strong>تغيير المعرّف</strong> في القائمة. احتفظوا ببطاقة هويتكم قربكم، فقد تُطلب منكم صورة لها.</p>',
      },
    },
    {
      question: {
        fr: 'La connexion par empreinte ou par visage est-elle sûre ?',
        ar: 'هل تسجيل الدخول بالبصمة أو بالوجه آمن؟',
      },
      answer: {
        fr: '<p>Oui. Votre empreinte et votre visage ne quittent jamais votre téléphone ; nous ne les recevons pas.</p>',
        ar: '<p>نعم. لا تغادر بصمتكم ولا صورة وجهكم هاتفكم أبدا، ولا نتوصل بهما.</p>',
      },
    },
    {
      question: {
        fr: 'J’ai perdu mon téléphone : que faire ?',
        ar: 'ضاع هاتفي، ماذا أفعل؟',
      },
      answer: {
        fr: '<p>Connectez-vous depuis un autre appareil et changez votre mot de passe. Si votre numéro change aussi, contactez notre service client.</p>',
        ar: '<p>سجلوا الدخول من جهاز آخر وغيروا كلمة المرور. إذا تغير رقمكم أيضا، فاتصلوا بخدمة الزبناء.</p>',
      },
    },
  ],
};
