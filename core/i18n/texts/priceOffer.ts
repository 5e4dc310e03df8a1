import { defineTexts } from './defineTexts';

export const priceOffer = defineTexts({
  average: {
    fr: 'Prix moyen observé à Marrakech : {price}',
    ar: 'متوسط الثمن الملاحظ في مراكش: {price}',
    en: 'Average price observed in Marrakech: {price}',
    es: 'Precio medio observado en Marrakech: {price}',
  },
  averageIndicative: {
    fr: 'Prix moyen indicatif : {price}',
    ar: 'متوسط الثمن التقريبي: {price}',
    en: 'Approximate average price: {price}',
    es: 'Precio medio orientativo: {price}',
  },
  propose: {
    fr: 'Proposer mon prix',
    ar: 'اقتراح ثمن',
    en: 'Propose my price',
    es: 'Proponer mi precio',
  },
  proposeHint: {
    fr: 'Le professionnel accepte, refuse ou vous propose un autre prix.',
    ar: 'يقبل المهني أو يرفض أو يقترح عليك ثمنًا آخر.',
    en: 'The professional accepts, declines or proposes another price.',
    es: 'El profesional acepta, rechaza o le propone otro precio.',
  },
  yourPrice: {
    fr: 'Votre prix pour la prestation',
    ar: 'الثمن الذي تقترحه لهذه الخدمة',
    en: 'Your price for the service',
    es: 'Su precio por el servicio',
  },
  listed: {
    fr: 'Prix affiché : {price}',
    ar: 'الثمن المعروض: {price}',
    en: 'Listed price: {price}',
    es: 'Precio publicado: {price}',
  },
  range: {
    fr: 'Entre {min} et {max}',
    ar: 'بين {min} و{max}',
    en: 'Between {min} and {max}',
    es: 'Entre {min} y {max}',
  },
  less: {
    fr: 'Baisser de {step}',
    ar: 'خفض {step}',
    en: 'Lower by {step}',
    es: 'Bajar {step}',
  },
  more: {
    fr: 'Augmenter de {step}',
    ar: 'زيادة {step}',
    en: 'Raise by {step}',
    es: 'Subir {step}',
  },
  reset: {
    fr: 'Revenir au prix affiché',
    ar: 'العودة إلى الثمن المعروض',
    en: 'Back to the listed price',
    es: 'Volver al precio publicado',
  },
  offered: {
    fr: 'Votre prix proposé',
    ar: 'الثمن الذي تقترحه',
    en: 'Your proposed price',
    es: 'Su precio propuesto',
  },
  listedShort: {
    fr: 'Prix affiché',
    ar: 'الثمن المعروض',
    en: 'Listed price',
    es: 'Precio publicado',
  },
  counterTitle: {
    fr: 'Nouveau prix proposé',
    ar: 'ثمن جديد مقترح',
    en: 'New price proposed',
    es: 'Nuevo precio propuesto',
  },
  counterBody: {
    fr: 'Le professionnel propose {price} au lieu de {mine} pour la prestation. Le créneau ne change pas.',
    ar: 'يقترح المهني {price} بدل {mine} للخدمة. الموعد لا يتغير.',
    en: 'The professional proposes {price} instead of {mine} for the service. The time slot does not change.',
    es: 'El profesional propone {price} en lugar de {mine} por el servicio. La hora no cambia.',
  },
  counterAccept: {
    fr: 'Accepter ce prix',
    ar: 'قبول هذا الثمن',
    en: 'Accept this price',
    es: 'Aceptar este precio',
  },
  counterDecline: {
    fr: 'Garder mon prix',
    ar: 'الاحتفاظ بثمني',
    en: 'Keep my price',
    es: 'Mantener mi precio',
  },
  counterAccepted: {
    fr: 'C’est noté : votre rendez-vous est confirmé à ce prix.',
    ar: 'تم: موعدك مؤكد بهذا الثمن.',
    en: 'Done: your appointment is confirmed at this price.',
    es: 'Anotado: su cita está confirmada a este precio.',
  },
  counterDeclined: {
    fr: 'Vous gardez votre prix. Le professionnel peut encore accepter.',
    ar: 'تحتفظ بثمنك. ما زال بإمكان المهني أن يقبل.',
    en: 'You keep your price. The professional can still accept.',
    es: 'Mantiene su precio. El profesional todavía puede aceptar.',
  },
});
