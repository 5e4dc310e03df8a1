import { textsFor } from '@/core/domain/featureTexts';
import { textTables } from '@/pro/texts';

const ALERT_GATE_TEXT = textTables({
  blockedTitle: {
    fr: 'Une étape avant de continuer',
    ar: 'خطوة واحدة قبل المتابعة',
    en: 'One step before you continue',
    es: 'Un paso antes de continuar',
  },
  blockedBody: {
    fr: 'Votre profil est masqué tant que les alertes ne sont pas activées : vous ne recevez actuellement aucune alerte quand un client réserve. Activez un moyen d’être prévenu : votre profil réapparaît et votre espace s’ouvre dès que c’est fait.',
    ar: 'ملفك مخفي عن الزبناء ما دامت التنبيهات غير مفعّلة: حاليًا لا تتوصل بأي تنبيه عندما يحجز زبون. فعّل وسيلة للتنبيه: يظهر ملفك من جديد ويُفتح فضاؤك بمجرد القيام بذلك.',
    en: 'Your profile is hidden until alerts are on: right now you get no alert when a client books. Turn on a way to be notified: your profile reappears and your space opens as soon as it is done.',
    es: 'Su perfil está oculto mientras las alertas no estén activadas: ahora no recibe ninguna alerta cuando un cliente reserva. Active un medio de aviso: su perfil vuelve a aparecer y su espacio se abre en cuanto lo haga.',
  },
  title: {
    fr: 'Comment voulez-vous être prévenu de vos demandes ?',
    ar: 'كيف تريد أن تتوصل بطلباتك؟',
    en: 'How do you want to be told about your requests?',
    es: '¿Cómo quiere que le avisemos de sus solicitudes?',
  },
  body: {
    fr: 'Indispensable pour apparaître aux clients : sans moyen d’être prévenu, vous manqueriez leurs réservations. Activez au moins un des moyens ci-dessous.',
    ar: 'ضروري لتظهر للزبناء: بدون وسيلة للتنبيه ستفوتك حجوزاتهم. فعّل وسيلة واحدة على الأقل من الوسائل أسفله.',
    en: 'Essential to appear to clients: without a way to be notified, you would miss their bookings. Turn on at least one of the options below.',
    es: 'Imprescindible para aparecer a los clientes: sin un medio de aviso, perdería sus reservas. Active al menos uno de los medios siguientes.',
  },
  app: {
    fr: 'Notifications de l’application Kavo',
    ar: 'إشعارات تطبيق Kavo',
    en: 'Kavo app notifications',
    es: 'Notificaciones de la aplicación Kavo',
  },
  web: {
    fr: 'Notifications de ce navigateur',
    ar: 'إشعارات هذا المتصفح',
    en: 'Notifications in this browser',
    es: 'Notificaciones de este navegador',
  },
  on: {
    fr: 'activé',
    ar: 'مفعّل',
    en: 'on',
    es: 'activado',
  },
  off: {
    fr: 'pas activé',
    ar: 'غير مفعّل',
    en: 'off',
    es: 'no activado',
  },
  inApp: {
    fr: 'Vous êtes dans l’application : acceptez les notifications quand le téléphone le demande (ou dans Réglages → Kavo → Notifications), puis revenez sur cette page.',
    ar: 'أنت داخل التطبيق: وافق على الإشعارات عندما يطلبها الهاتف (أو في الإعدادات ← Kavo ← الإشعارات)، ثم ارجع إلى هذه الصفحة.',
    en: 'You are in the app: accept notifications when the phone asks (or in Settings → Kavo → Notifications), then come back to this page.',
    es: 'Está en la aplicación: acepte las notificaciones cuando el teléfono lo pida (o en Ajustes → Kavo → Notificaciones) y vuelva a esta página.',
  },
  settings: {
    fr: 'Ouvrir les réglages',
    ar: 'فتح الإعدادات',
    en: 'Open settings',
    es: 'Abrir los ajustes',
  },
  settingsHelp: {
    fr: 'Les notifications de Kavo sont refusées dans votre téléphone. Touchez « Ouvrir les réglages », activez « Autoriser les notifications », puis revenez ici.',
    ar: 'إشعارات Kavo مرفوضة في هاتفك. اضغط على «فتح الإعدادات»، فعّل «السماح بالإشعارات»، ثم ارجع إلى هنا.',
    en: 'Kavo notifications are turned off on your phone. Tap “Open settings”, turn on “Allow notifications”, then come back here.',
    es: 'Las notificaciones de Kavo están rechazadas en su teléfono. Toque «Abrir los ajustes», active «Permitir notificaciones» y vuelva aquí.',
  },
});

export const alertGateText = (locale: string) => textsFor(ALERT_GATE_TEXT, locale);
