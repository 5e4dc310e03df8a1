import type { NotificationTemplate } from './NotificationTemplate';

/** The demo's own shorter wordings, which the backend never writes. */
export const demoTemplates: readonly NotificationTemplate[] = [
  {
    id: 'demo_request_accepted',
    fr: ['Demande acceptée', 'Votre réservation « {service} » est confirmée.'],
    ar: ['قُبل الطلب', 'تم تأكيد حجزك «{service}».'],
    en: ['Request accepted', 'Your booking for "{service}" is confirmed.'],
    es: ['Solicitud aceptada', 'Su reserva «{service}» está confirmada.'],
  },
  {
    id: 'demo_request_rejected',
    fr: ['Demande refusée', "Le professionnel n'est pas disponible pour « {service} »."],
    ar: ['رُفض الطلب', 'المهني غير متاح لخدمة «{service}».'],
    en: ['Request declined', 'The professional is not available for "{service}".'],
    es: ['Solicitud rechazada', 'El profesional no está disponible para «{service}».'],
  },
  {
    id: 'demo_request_transferred',
    fr: [
      'Votre demande a été transmise',
      'Votre demande « {service} » a été transmise à un autre professionnel.',
    ],
    ar: ['تم تحويل طلبك', 'حُوّل طلبك «{service}» إلى مهني آخر.'],
    en: [
      'Your request has been passed on',
      'Your request for "{service}" has been passed on to another professional.',
    ],
    es: [
      'Su solicitud se ha transferido',
      'Su solicitud «{service}» se ha transferido a otro profesional.',
    ],
  },
  {
    id: 'demo_urgent_accepted',
    fr: ['Un professionnel a accepté votre urgence', '{name} arrive pour « {service} ».'],
    ar: ['قبل مهني طلبك المستعجل', 'سيصل إليك المهني {name} من أجل «{service}».'],
    en: ['A professional has accepted your urgent request', '{name} is coming for "{service}".'],
    es: ['Un profesional ha aceptado su urgencia', '{name} acude para «{service}».'],
  },
  {
    id: 'demo_cancelled_by_pro',
    fr: ['Réservation annulée par le professionnel', '{service}'],
    ar: ['ألغى المهني الحجز', '{service}'],
    en: ['Booking cancelled by the professional', '{service}'],
    es: ['Reserva cancelada por el profesional', '{service}'],
  },
  {
    id: 'demo_cancelled_by_client',
    fr: ['Réservation annulée par le client', '{service}'],
    ar: ['ألغى الزبون الحجز', '{service}'],
    en: ['Booking cancelled by the client', '{service}'],
    es: ['Reserva cancelada por el cliente', '{service}'],
  },
  {
    id: 'demo_presence_reconfirmed',
    fr: ['Présence reconfirmée', '{service}'],
    ar: ['أُكد الحضور من جديد', '{service}'],
    en: ['Attendance reconfirmed', '{service}'],
    es: ['Asistencia reconfirmada', '{service}'],
  },
  {
    id: 'demo_slot_accepted',
    fr: ['Créneau accepté', '« {service} » est confirmé au nouveau créneau.'],
    ar: ['قُبل الموعد المقترح', 'تم تأكيد «{service}» في الموعد الجديد.'],
    en: ['Time slot accepted', '"{service}" is confirmed for the new time slot.'],
    es: ['Hora aceptada', 'La cita de «{service}» está confirmada a la nueva hora.'],
  },
  {
    id: 'demo_price_accepted',
    fr: ['Prix accepté', '« {service} » est confirmé à {price} DH.'],
    ar: ['قُبل الثمن', 'تم تأكيد «{service}» بثمن {price} درهم.'],
    en: ['Price accepted', '"{service}" is confirmed at {price} DH.'],
    es: ['Precio aceptado', 'La cita de «{service}» está confirmada por {price} DH.'],
  },
  {
    id: 'demo_series_date_pending',
    fr: ['Une date de la série demande votre accord', '{service} — {when}'],
    ar: ['موعد من السلسلة يحتاج إلى موافقتك', '{service} — {when}'],
    en: ['A date in the series needs your consent', '{service} — {when}'],
    es: ['Una fecha de la serie necesita su acuerdo', '{service} — {when}'],
  },
  {
    id: 'demo_dispute_opened',
    fr: ['Un problème a été signalé', 'Un problème a été signalé pour « {service} ».'],
    ar: ['تم الإبلاغ عن مشكلة', 'تم الإبلاغ عن مشكلة بخصوص «{service}».'],
    en: ['A problem has been reported', 'A problem has been reported for "{service}".'],
    es: ['Se ha informado de un problema', 'Se ha informado de un problema con «{service}».'],
  },
  {
    id: 'demo_account_approved',
    fr: ['Compte validé', 'Votre compte professionnel est validé.'],
    ar: ['تمت المصادقة على الحساب', 'تمت المصادقة على حسابك المهني.'],
    en: ['Account approved', 'Your professional account is approved.'],
    es: ['Cuenta validada', 'Su cuenta profesional está validada.'],
  },
];
