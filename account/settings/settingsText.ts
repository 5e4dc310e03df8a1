import { textTables } from '@/core/i18n/textTables';

export const settingsText = textTables({
  title: {
    fr: 'Notifications et rappels',
    ar: 'الإشعارات والتذكيرات',
    en: 'Notifications and reminders',
    es: 'Notificaciones y recordatorios',
  },
  proTitle: {
    fr: 'Notifications',
    ar: 'الإشعارات',
    en: 'Notifications',
    es: 'Notificaciones',
  },
  proHint: {
    fr: 'Recevoir une alerte pour chaque nouvelle demande, chaque message et chaque arrivée au salon.',
    ar: 'تلقَّ تنبيهًا عند كل طلب جديد وكل رسالة وكل وصول إلى الصالون.',
    en: 'Get an alert for every new request, every message and every arrival at the salon.',
    es: 'Reciba un aviso por cada nueva solicitud, cada mensaje y cada llegada al salón.',
  },
});
