import { defineTexts } from '@/core/i18n/texts/defineTexts';

export const notifications = defineTexts({
  title: { fr: 'Notifications', ar: 'الإشعارات', en: 'Notifications', es: 'Notificaciones' },
  emptyBody: {
    fr: 'Vous recevrez ici un avis dès qu’un professionnel répond à votre demande.',
    ar: 'ستتوصل هنا بإشعار فور رد المهني على طلبك.',
    en: 'You’ll get a notification here as soon as a professional replies to your request.',
    es: 'Aquí recibirá un aviso en cuanto un profesional responda a su solicitud.',
  },
  empty: {
    fr: 'Aucune notification pour le moment.',
    ar: 'لا توجد إشعارات حاليًا.',
    en: 'No notifications yet.',
    es: 'No hay notificaciones por ahora.',
  },
  markAll: {
    fr: 'Tout marquer comme lu',
    ar: 'تحديد الكل كمقروء',
    en: 'Mark all as read',
    es: 'Marcar todo como leído',
  },
  pushOff: {
    fr: 'Les notifications push ne sont pas actives sur cet appareil. Vos notifications restent disponibles ici.',
    ar: 'الإشعارات الفورية غير مفعّلة على هذا الجهاز. تبقى إشعاراتك متاحة هنا.',
    en: 'Push notifications are not active on this device. Your notifications are still available here.',
    es: 'Las notificaciones push no están activas en este dispositivo. Sus notificaciones siguen disponibles aquí.',
  },
  signIn: {
    fr: 'Connectez-vous pour voir vos notifications.',
    ar: 'سجّل الدخول لرؤية إشعاراتك.',
    en: 'Sign in to see your notifications.',
    es: 'Inicie sesión para ver sus notificaciones.',
  },
});
