import { textsFor } from '@/core/domain/featureTexts';
import type { FeatureTexts } from '@/core/domain/types';

import { arAgo } from './arabic';

export interface ClosureTexts {
  ask: string;
  help: string;
  yes: string;
  no: string;
  thanks: string;
  disputed: string;
  checkin: string;
  checkinHelp: string;
  checked: string;
  tooFar: string;
  imprecise: string;
  outside: string;
  denied: string;
  presence: string;
  leave: string;
  leaveHelp: string;
  sharing: string;
  arrivedBtn: string;
  stopShare: string;
  clientComing: string;
  clientUpdated: (minutes: number) => string;
  clientDistance: (distance: string) => string;
  seeMap: string;
}

const texts: FeatureTexts<ClosureTexts> = {
  fr: {
    ask: 'La prestation a-t-elle eu lieu ?',
    help: 'Votre réponse permet de clôturer le rendez-vous et de demander un avis. « Non » alerte l’équipe Kavo.',
    yes: 'Oui, elle a eu lieu',
    no: 'Non, elle n’a pas eu lieu',
    thanks: 'Merci, votre réponse est enregistrée.',
    disputed: 'L’équipe Kavo est prévenue et va revenir vers vous.',
    checkin: 'Je suis sur place',
    checkinHelp:
      'Votre position sert une seule fois, à confirmer votre présence au rendez-vous (de 30 min avant à 3 h après). Elle n’est pas conservée.',
    checked: 'Présence confirmée ✓',
    tooFar: 'Vous semblez loin du lieu (plus de 150 m). Réessayez une fois sur place.',
    imprecise: 'Position pas assez précise. Activez la position exacte puis réessayez.',
    outside: 'Possible seulement de 30 min avant à 3 h après le début du rendez-vous.',
    denied: 'L’accès à la position a été refusé.',
    presence: 'Présence confirmée',
    leave: 'Je pars',
    leaveHelp:
      'Partagez votre position avec ce professionnel seulement, jusqu’à votre arrivée (de 2 h avant le rendez-vous à 30 min après). Elle est supprimée à votre arrivée ou à l’arrêt du partage (au plus tard après 24 h).',
    sharing: 'Votre position est visible par le professionnel jusqu’à votre arrivée.',
    arrivedBtn: 'Je suis sur place',
    stopShare: 'Arrêter le partage',
    clientComing: 'Votre client arrive',
    clientUpdated: (minutes) => `mis à jour il y a ${minutes} min`,
    clientDistance: (distance) => `à ${distance}`,
    seeMap: 'Voir sur la carte',
  },
  ar: {
    ask: 'هل تمت الخدمة؟',
    help: 'جوابك يسمح بإغلاق الموعد وبطلب تقييم. «لا» تنبّه فريق Kavo.',
    yes: 'نعم، تمت',
    no: 'لا، لم تتم',
    thanks: 'شكرًا، تم تسجيل جوابك.',
    disputed: 'تم إخبار فريق Kavo وسيتواصل معك.',
    checkin: 'أنا في المكان',
    checkinHelp:
      'يُستعمل موقعك مرة واحدة فقط لتأكيد حضورك إلى الموعد (من 30 دقيقة قبله إلى 3 ساعات بعده). ولا يتم الاحتفاظ به.',
    checked: 'تم تأكيد الحضور ✓',
    tooFar: 'يبدو أنك بعيد عن المكان (أكثر من 150 مترًا). أعد المحاولة عند وصولك.',
    imprecise: 'موقعك غير دقيق بما يكفي. فعّل الموقع الدقيق ثم أعد المحاولة.',
    outside: 'ممكن فقط من 30 دقيقة قبل بداية الموعد إلى 3 ساعات بعدها.',
    denied: 'تم رفض الوصول إلى الموقع. اسمح به في الإعدادات، ثم أعد المحاولة.',
    presence: 'تم تأكيد الحضور',
    leave: 'أنا في الطريق',
    leaveHelp:
      'شارك موقعك مع هذا المهني فقط إلى حين وصولك (من ساعتين قبل الموعد إلى 30 دقيقة بعده). ويُحذف عند وصولك أو عند إيقاف المشاركة (بعد 24 ساعة على أبعد تقدير).',
    sharing: 'يمكن للمهني رؤية موقعك إلى حين وصولك.',
    arrivedBtn: 'أنا في المكان',
    stopShare: 'إيقاف المشاركة',
    clientComing: 'زبونك في الطريق',
    clientUpdated: (minutes) => `آخر تحديث ${arAgo(minutes)}`,
    clientDistance: (distance) => `على بعد ${distance}`,
    seeMap: 'عرض على الخريطة',
  },
  en: {
    ask: 'Did the service take place?',
    help: 'Your answer lets us close the appointment and ask for a review. “No” alerts the Kavo team.',
    yes: 'Yes, it took place',
    no: 'No, it did not take place',
    thanks: 'Thank you, your answer has been saved.',
    disputed: 'The Kavo team has been informed and will get back to you.',
    checkin: 'I’m here',
    checkinHelp:
      'Your location is used only once, to confirm that you are at the appointment (from 30 min before to 3 h after). It is not kept.',
    checked: 'Checked in ✓',
    tooFar: 'You seem to be far from the place (more than 150 m). Try again once you are there.',
    imprecise: 'Your location is not precise enough. Turn on precise location, then try again.',
    outside: 'Only possible from 30 min before to 3 h after the start of the appointment.',
    denied: 'Access to your location was denied. Allow it in Settings, then try again.',
    presence: 'Checked in',
    leave: 'I’m on my way',
    leaveHelp:
      'Share your location with this professional only, until you arrive (from 2 h before the appointment to 30 min after). It is deleted when you arrive or stop sharing (after 24 h at the latest).',
    sharing: 'The professional can see your location until you arrive.',
    arrivedBtn: 'I’m here',
    stopShare: 'Stop sharing',
    clientComing: 'Your client is on the way',
    clientUpdated: (minutes) => `updated ${minutes} min ago`,
    clientDistance: (distance) => `${distance} away`,
    seeMap: 'See on the map',
  },
  es: {
    ask: '¿Se ha realizado el servicio?',
    help: 'Su respuesta permite cerrar la cita y pedir una opinión. «No» avisa al equipo Kavo.',
    yes: 'Sí, se ha realizado',
    no: 'No, no se ha realizado',
    thanks: 'Gracias, su respuesta se ha guardado.',
    disputed: 'El equipo Kavo está avisado y se pondrá en contacto con usted.',
    checkin: 'Ya estoy aquí',
    checkinHelp:
      'Su ubicación se usa una sola vez, para confirmar su presencia en la cita (desde 30 min antes hasta 3 h después). No se conserva.',
    checked: 'Presencia confirmada ✓',
    tooFar: 'Parece que está lejos del lugar (a más de 150 m). Inténtelo de nuevo cuando llegue.',
    imprecise:
      'Su ubicación no es lo bastante precisa. Active la ubicación exacta e inténtelo de nuevo.',
    outside: 'Solo es posible desde 30 min antes hasta 3 h después del inicio de la cita.',
    denied:
      'Se ha denegado el acceso a la ubicación. Permítalo en los Ajustes e inténtelo de nuevo.',
    presence: 'Presencia confirmada',
    leave: 'Salgo ahora',
    leaveHelp:
      'Comparta su ubicación solo con este profesional, hasta que llegue (desde 2 h antes de la cita hasta 30 min después). Se elimina cuando llega o deja de compartirla (como máximo después de 24 h).',
    sharing: 'El profesional puede ver su ubicación hasta que usted llegue.',
    arrivedBtn: 'Ya estoy aquí',
    stopShare: 'Dejar de compartir',
    clientComing: 'Su cliente está en camino',
    clientUpdated: (minutes) => `actualizado hace ${minutes} min`,
    clientDistance: (distance) => `a ${distance}`,
    seeMap: 'Ver en el mapa',
  },
};

/** Around an appointment: did it take place, the client's check-in and the client's way there. */
export const closureText = (locale: string): ClosureTexts => textsFor(texts, locale);
