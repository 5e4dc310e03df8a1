import { defineTexts } from './defineTexts';

export const visit = defineTexts({
  unsureTitle: {
    fr: 'Vous n’êtes pas sûr de la cause ?',
    ar: 'لست متأكدًا من السبب؟',
    en: 'Not sure what’s causing it?',
    es: '¿No está seguro de la causa?',
  },
  unsureBody: {
    fr: 'Choisissez plutôt la visite technique ({price}) : le professionnel trouve la cause, puis vous propose les travaux et leur prix dans l’application. Le prix de la visite est déduit, et rien n’est ajouté sans votre accord.',
    ar: 'اختر بدلًا من ذلك الزيارة التقنية ({price}): يجد المهني السبب، ثم يقترح عليك الأشغال وثمنها في التطبيق. يُخصم ثمن الزيارة، ولا يُضاف شيء دون موافقتك.',
    en: 'Choose the technical visit instead ({price}): the professional finds the cause, then proposes the work and its price in the app. The visit price is deducted, and nothing is added without your consent.',
    es: 'Elija mejor la visita técnica ({price}): el profesional encuentra la causa y después le propone los trabajos y su precio en la aplicación. El precio de la visita se descuenta y no se añade nada sin su acuerdo.',
  },
  unsureCta: {
    fr: 'Choisir la visite technique',
    ar: 'اختيار الزيارة التقنية',
    en: 'Choose the technical visit',
    es: 'Elegir la visita técnica',
  },
  badge: {
    fr: 'Visite technique',
    ar: 'زيارة تقنية',
    en: 'Technical visit',
    es: 'Visita técnica',
  },
  entryTitle: {
    fr: 'Vous ne savez pas d’où vient le problème\u00a0?',
    ar: 'لا تعرف مصدر المشكلة؟',
    en: 'Not sure what the problem is?',
    es: '¿No sabe de dónde viene el problema?',
  },
  entryBody: {
    fr: 'Décrivez-le avec vos mots\u00a0: un professionnel vient faire une visite technique, trouve la cause et vous propose une solution avec son prix.',
    ar: 'صفها بكلماتك: يأتي مهني في زيارة تقنية، ويجد السبب، ويقترح عليك حلًا مع ثمنه.',
    en: 'Describe it in your own words: a professional comes for a technical visit, finds the cause and suggests a solution with its price.',
    es: 'Descríbalo con sus palabras: un profesional hace una visita técnica, encuentra la causa y le propone una solución con su precio.',
  },
  entryCta: {
    fr: 'Demander une visite technique',
    ar: 'طلب زيارة تقنية',
    en: 'Request a technical visit',
    es: 'Solicitar una visita técnica',
  },
  notFoundTitle: {
    fr: 'Vous ne trouvez pas votre prestation\u00a0?',
    ar: 'لا تجد الخدمة التي تريدها؟',
    en: 'Can’t find the service you need?',
    es: '¿No encuentra el servicio que busca?',
  },
  notFoundBody: {
    fr: 'Décrivez votre besoin avec vos mots. Choisissez le domaine\u00a0: un professionnel viendra faire une visite technique.',
    ar: 'صف حاجتك بكلماتك. اختر المجال: سيأتي مهني في زيارة تقنية.',
    en: 'Describe your need in your own words. Pick the area: a professional will come for a technical visit.',
    es: 'Describa lo que necesita con sus palabras. Elija el ámbito: un profesional hará una visita técnica.',
  },
  stepsTitle: {
    fr: 'Comment ça se passe',
    ar: 'كيف يتم ذلك',
    en: 'How it works',
    es: 'Cómo funciona',
  },
  step1: {
    fr: 'Vous décrivez le problème et choisissez un créneau.',
    ar: 'تصف المشكلة وتختار موعدًا.',
    en: 'You describe the problem and pick a time slot.',
    es: 'Usted describe el problema y elige una hora.',
  },
  step2: {
    fr: 'Le professionnel vient constater et cherche la cause.',
    ar: 'يأتي المهني للمعاينة ويبحث عن السبب.',
    en: 'The professional comes to look and finds the cause.',
    es: 'El profesional viene a verlo y busca la causa.',
  },
  step3: {
    fr: 'Il vous propose les travaux et leur prix dans l’application, avec une photo. Vous acceptez ou refusez, sans obligation : rien n’est ajouté sans votre accord.',
    ar: 'يقترح عليك الأشغال وثمنها في التطبيق، مع صورة. تقبل أو ترفض دون أي التزام: لا يُضاف شيء دون موافقتك.',
    en: 'They propose the work and its price in the app, with a photo. You accept or decline, with no obligation: nothing is added without your consent.',
    es: 'Le propone los trabajos y su precio en la aplicación, con una foto. Usted acepta o rechaza, sin compromiso: no se añade nada sin su acuerdo.',
  },
  step4: {
    fr: 'Si vous lui confiez les travaux, le prix de la visite est déduit du prix des travaux.',
    ar: 'إذا أسندت إليه الأشغال، يُخصم ثمن الزيارة من ثمن الأشغال.',
    en: 'If you hire them for the work, the visit price is deducted from the price of the work.',
    es: 'Si le encarga los trabajos, el precio de la visita se descuenta del precio de los trabajos.',
  },
  notesLabel: {
    fr: 'Décrivez le problème',
    ar: 'صف المشكلة',
    en: 'Describe the problem',
    es: 'Describa el problema',
  },
  notesPlaceholder: {
    fr: 'Ex.\u00a0: l’eau chaude se coupe au bout de quelques minutes…',
    ar: 'مثال: الماء الساخن ينقطع بعد بضع دقائق…',
    en: 'E.g. the hot water stops after a few minutes…',
    es: 'P. ej.: el agua caliente se corta a los pocos minutos…',
  },
  notesHint: {
    fr: 'Obligatoire (10 caractères minimum). Des photos aident le professionnel à préparer sa visite.',
    ar: 'إلزامي (10 أحرف على الأقل). الصور تساعد المهني على التحضير لزيارته.',
    en: 'Required (at least 10 characters). Photos help the professional prepare the visit.',
    es: 'Obligatorio (10 caracteres como mínimo). Las fotos ayudan al profesional a preparar su visita.',
  },
});
