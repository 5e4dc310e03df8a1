import { defineTexts } from './defineTexts';

export const extra = defineTexts({
  timeline: {
    fr: 'Complément de prix',
    ar: 'مبلغ إضافي',
    en: 'Extra charge',
    es: 'Suplemento de precio',
  },
  title: {
    fr: 'Complément de prix à valider',
    ar: 'مبلغ إضافي ينتظر موافقتك',
    en: 'Extra charge to approve',
    es: 'Suplemento de precio por aprobar',
  },
  intro: {
    fr: 'Sur place, le professionnel a trouvé autre chose à faire. Rien n’est ajouté sans votre accord.',
    ar: 'وجد المهني في عين المكان شيئًا آخر يحتاج إلى إصلاح. لا يُضاف شيء دون موافقتك.',
    en: 'On site, the professional found something else to fix. Nothing is added without your consent.',
    es: 'Durante el servicio, el profesional ha encontrado algo más que hacer. No se añade nada sin su acuerdo.',
  },
  labour: {
    fr: 'Main-d’œuvre',
    ar: 'اليد العاملة',
    en: 'Labour',
    es: 'Mano de obra',
  },
  parts: {
    fr: 'Pièces',
    ar: 'القطع',
    en: 'Parts',
    es: 'Piezas',
  },
  deduction: {
    fr: 'Visite déduite',
    ar: 'خصم ثمن الزيارة',
    en: 'Visit deducted',
    es: 'Visita descontada',
  },
  added: {
    fr: 'En plus',
    ar: 'المبلغ المضاف',
    en: 'Added',
    es: 'Añadido',
  },
  newTotal: {
    fr: 'Nouveau total',
    ar: 'المجموع الجديد',
    en: 'New total',
    es: 'Nuevo total',
  },
  accept: {
    fr: 'Accepter · {amount}',
    ar: 'قبول · {amount}',
    en: 'Accept · {amount}',
    es: 'Aceptar · {amount}',
  },
  refuse: {
    fr: 'Refuser',
    ar: 'رفض',
    en: 'Decline',
    es: 'Rechazar',
  },
  refuseNote: {
    fr: 'Si vous refusez, vous payez seulement le prix prévu ({total}). Le professionnel ne fait pas ce travail.',
    ar: 'إذا رفضت، تدفع فقط الثمن المتفق عليه ({total}). ولا ينجز المهني هذا العمل.',
    en: 'If you decline, you only pay the agreed price ({total}). The professional does not do this work.',
    es: 'Si rechaza, paga solo el precio previsto ({total}). El profesional no hace este trabajo.',
  },
  confirmRefuseTitle: {
    fr: 'Refuser ce complément\u00a0?',
    ar: 'هل تريد رفض هذا المبلغ الإضافي؟',
    en: 'Decline this extra charge?',
    es: '¿Rechazar este suplemento?',
  },
  confirmRefuseBody: {
    fr: 'Vous payez le prix prévu, {total}. Le professionnel ne fait pas ce travail.',
    ar: 'تدفع الثمن المتفق عليه، {total}. ولا ينجز المهني هذا العمل.',
    en: 'You pay the agreed price, {total}. The professional does not do this work.',
    es: 'Paga el precio previsto, {total}. El profesional no hace este trabajo.',
  },
  photos: {
    fr: 'Photos du professionnel',
    ar: 'صور المهني',
    en: 'Photos from the professional',
    es: 'Fotos del profesional',
  },
  history: {
    fr: 'Compléments',
    ar: 'المبالغ الإضافية',
    en: 'Extra charges',
    es: 'Suplementos',
  },
  addedTotal: {
    fr: 'dont {amount} de compléments acceptés',
    ar: 'بما فيه {amount} من المبالغ الإضافية المقبولة',
    en: 'including {amount} of accepted extra charges',
    es: 'de los cuales {amount} de suplementos aceptados',
  },
  status: {
    accepted: {
      fr: 'Accepté',
      ar: 'مقبول',
      en: 'Accepted',
      es: 'Aceptado',
    },
    refused: {
      fr: 'Refusé',
      ar: 'مرفوض',
      en: 'Declined',
      es: 'Rechazado',
    },
    withdrawn: {
      fr: 'Retiré par le professionnel',
      ar: 'سحبه المهني',
      en: 'Withdrawn by the professional',
      es: 'Retirado por el profesional',
    },
    expired: {
      fr: 'Sans réponse : non ajouté',
      ar: 'بدون رد: لم يُضف',
      en: 'No answer: not added',
      es: 'Sin respuesta: no añadido',
    },
    proposed: {
      fr: 'En attente',
      ar: 'في الانتظار',
      en: 'Waiting',
      es: 'Pendiente',
    },
  },
  promise: {
    fr: 'Aucun supplément sans votre accord',
    ar: 'لا مبلغ إضافي دون موافقتك',
    en: 'No extra charge without your consent',
    es: 'Ningún suplemento sin su acuerdo',
  },
  promiseBody: {
    fr: 'Si le professionnel trouve autre chose à faire, il vous propose le prix dans l’application, avec une photo. Vous acceptez ou refusez : rien n’est ajouté sans votre accord.',
    ar: 'إذا وجد المهني شيئًا آخر يحتاج إلى إصلاح، يقترح عليك ثمنه في التطبيق، مع صورة. تقبل أو ترفض: لا يُضاف شيء دون موافقتك.',
    en: 'If the professional finds something else to fix, they propose the price in the app, with a photo. You accept or decline: nothing is added without your consent.',
    es: 'Si el profesional encuentra algo más que hacer, le propone el precio en la aplicación, con una foto. Usted acepta o rechaza: no se añade nada sin su acuerdo.',
  },
});
