import type { NotificationType } from '@/core/api/records';
import type { Locale } from '@/core/domain/types';
import type { RenderedNotification } from '@/core/i18n/notifications/renderNotification';

/** For notifications that no template knows. The backend's own title is French. */
const TITLES: Partial<Record<NotificationType, Readonly<Record<Exclude<Locale, 'fr'>, string>>>> = {
  booking_message: { ar: 'رسالة جديدة', en: 'New message', es: 'Nuevo mensaje' },
  call_incoming: { ar: 'مكالمة واردة', en: 'Incoming call', es: 'Llamada entrante' },
  call_missed: { ar: 'مكالمة فائتة', en: 'Missed call', es: 'Llamada perdida' },
  booking_requested: {
    ar: 'طلب حجز جديد',
    en: 'New booking request',
    es: 'Nueva solicitud de reserva',
  },
  booking_accepted: { ar: 'تم قبول الطلب', en: 'Request accepted', es: 'Solicitud aceptada' },
  booking_rejected: { ar: 'تم رفض الطلب', en: 'Request declined', es: 'Solicitud rechazada' },
  booking_expired: { ar: 'انتهت صلاحية الطلب', en: 'Request expired', es: 'Solicitud caducada' },
  booking_cancelled: { ar: 'تم إلغاء الحجز', en: 'Booking cancelled', es: 'Reserva cancelada' },
  booking_started: { ar: 'بدأت الخدمة', en: 'Service started', es: 'Servicio empezado' },
  booking_completed: { ar: 'انتهت الخدمة', en: 'Service completed', es: 'Servicio terminado' },
  booking_reminder: { ar: 'تذكير بمهمة', en: 'Job reminder', es: 'Recordatorio de trabajo' },
  booking_confirmed_by_customer: {
    ar: 'أكّد الزبون الخدمة',
    en: 'Service confirmed by the client',
    es: 'Servicio confirmado por el cliente',
  },
  booking_closed: { ar: 'تم إغلاق الخدمة', en: 'Service closed', es: 'Servicio cerrado' },
  booking_reassigned: {
    ar: 'تم تحويل الطلب',
    en: 'Request transferred',
    es: 'Solicitud transferida',
  },
  dispute_opened: { ar: 'تم التبليغ عن مشكل', en: 'Problem reported', es: 'Problema señalado' },
  dispute_resolved: {
    ar: 'تمت معالجة الشكاية',
    en: 'Complaint handled',
    es: 'Reclamación atendida',
  },
  account_status: {
    ar: 'تحديث وضعية حسابك',
    en: 'Your account status has changed',
    es: 'El estado de su cuenta ha cambiado',
  },
  admin_message: {
    ar: 'رسالة من فريق Kavo',
    en: 'Message from the Kavo team',
    es: 'Mensaje del equipo Kavo',
  },
};

/** Keeps French out of the other languages: rather no text than one that the reader may not know. */
export function notifShown(
  rendered: RenderedNotification,
  type: NotificationType,
  locale: Locale,
): { title: string; body: string } {
  const { title, body, translated } = rendered;
  if (translated || locale === 'fr') return { title, body };
  return { title: TITLES[type]?.[locale] ?? title, body: '' };
}
