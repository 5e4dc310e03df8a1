import { textsFor } from '@/core/domain/featureTexts';
import { textTables } from '@/core/i18n/textTables';

const EMAIL_CODE_TEXTS = textTables({
  title: {
    fr: 'Confirmez votre adresse e-mail',
    ar: 'أكّد بريدك الإلكتروني',
    en: 'Confirm your e-mail address',
    es: 'Confirme su correo electrónico',
  },
  introFirst: {
    fr: (address: string) =>
      `Avant l’envoi : appuyez sur « Recevoir le code ». Un code à 6 chiffres arrive à ${address} (regardez aussi dans les spams). Saisissez-le ici.`,
    ar: (address: string) =>
      `قبل الإرسال: اضغط على « توصل بالرمز ». سيصلك رمز من 6 أرقام على ${address} (تحقق أيضًا من الرسائل غير المرغوب فيها). أدخله هنا.`,
    en: (address: string) =>
      `Before sending: tap “Get the code”. A 6-digit code will arrive at ${address} (also check your spam folder). Enter it here.`,
    es: (address: string) =>
      `Antes del envío: pulse «Recibir el código». Llegará un código de 6 dígitos a ${address} (revise también el correo no deseado). Introdúzcalo aquí.`,
  },
  first: {
    fr: 'Recevoir le code',
    ar: 'توصل بالرمز',
    en: 'Get the code',
    es: 'Recibir el código',
  },
  intro: {
    fr: (address: string) =>
      `Saisissez le code à 6 chiffres envoyé à ${address}. Pensez à regarder dans les spams.`,
    ar: (address: string) =>
      `أدخل الرمز المكوّن من 6 أرقام المرسل إلى ${address}. تحقق أيضًا من الرسائل غير المرغوب فيها.`,
    en: (address: string) =>
      `Enter the 6-digit code sent to ${address}. Remember to check your spam folder.`,
    es: (address: string) =>
      `Introduzca el código de 6 dígitos enviado a ${address}. Revise también el correo no deseado.`,
  },
  code: {
    fr: 'Code à 6 chiffres',
    ar: 'رمز من 6 أرقام',
    en: '6-digit code',
    es: 'Código de 6 dígitos',
  },
  verify: {
    fr: 'Valider',
    ar: 'تأكيد',
    en: 'Confirm',
    es: 'Confirmar',
  },
  resend: {
    fr: 'Recevoir un nouveau code',
    ar: 'توصل برمز جديد',
    en: 'Get a new code',
    es: 'Recibir un código nuevo',
  },
  sent: {
    fr: 'Un code vient d’être envoyé. Il est valable une heure.',
    ar: 'تم إرسال رمز للتو، وهو صالح لمدة ساعة.',
    en: 'A code has just been sent. It is valid for one hour.',
    es: 'Se acaba de enviar un código. Es válido durante una hora.',
  },
  wrong: {
    fr: 'Ce n’est pas la bonne adresse ? Se déconnecter',
    ar: 'ليس هذا عنواني؟ تسجيل الخروج',
    en: 'Not the right address? Sign out',
    es: '¿No es la dirección correcta? Cerrar sesión',
  },
  bad: {
    fr: 'Code incorrect ou expiré. Demandez-en un nouveau.',
    ar: 'الرمز غير صحيح أو منتهي الصلاحية. اطلب رمزًا جديدًا.',
    en: 'Wrong or expired code. Ask for a new one.',
    es: 'Código incorrecto o caducado. Pida uno nuevo.',
  },
  tooMany: {
    fr: 'Trop d’essais. Demandez un nouveau code.',
    ar: 'محاولات كثيرة. اطلب رمزًا جديدًا.',
    en: 'Too many attempts. Ask for a new code.',
    es: 'Demasiados intentos. Pida un código nuevo.',
  },
  failed: {
    fr: 'Impossible pour le moment. Réessayez dans un instant.',
    ar: 'غير ممكن الآن. أعد المحاولة بعد قليل.',
    en: 'Not possible right now. Try again in a moment.',
    es: 'No es posible ahora. Inténtelo de nuevo en un momento.',
  },
});

export const emailCodeText = (locale: string): (typeof EMAIL_CODE_TEXTS)['fr'] =>
  textsFor(EMAIL_CODE_TEXTS, locale);
