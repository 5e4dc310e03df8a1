import { textTables } from '@/core/i18n/textTables';

export const proChatText = textTables({
  quickPro: {
    fr: ['Je confirme', 'J’arrive dans 10 min', 'Pouvez-vous préciser l’adresse ?'],
    ar: ['تأكيد الموعد', 'الوصول خلال 10 دقائق', 'المرجو تحديد العنوان'],
    en: ['I confirm', 'I’ll be there in 10 min', 'Could you confirm the address?'],
    es: ['Lo confirmo', 'Llego en 10 min', '¿Puede precisar la dirección?'],
  },
  quickProSalon: {
    fr: ['Je confirme', 'Je vous attends', 'Prévenez-moi en arrivant'],
    ar: ['تأكيد الموعد', 'في انتظارك', 'المرجو الإخبار عند الوصول'],
    en: ['I confirm', 'I’m waiting for you', 'Let me know when you arrive'],
    es: ['Lo confirmo', 'Le espero', 'Avíseme al llegar'],
  },
  proLocked: {
    fr: 'Acceptez la demande pour ouvrir l’appel et la position.',
    ar: 'تُفتح المكالمة والموقع بعد قبول الطلب.',
    en: 'Accept the request to open calls and location.',
    es: 'Acepte la solicitud para abrir la llamada y la ubicación.',
  },
});
