import { arPlural } from '@/core/i18n/arabic';
import type { TextRows } from '@/pro/texts';

/** A client's recurring appointment. */
export const seriesTexts = {
  badge: {
    fr: 'Rendez-vous récurrent',
    ar: 'موعد متكرر',
    en: 'Recurring appointment',
    es: 'Cita periódica',
  },
  freq: {
    weekly: { fr: 'Chaque semaine', ar: 'كل أسبوع', en: 'Every week', es: 'Cada semana' },
    biweekly: {
      fr: 'Toutes les 2 semaines',
      ar: 'كل أسبوعين',
      en: 'Every 2 weeks',
      es: 'Cada 2 semanas',
    },
    monthly: { fr: 'Chaque mois', ar: 'كل شهر', en: 'Every month', es: 'Cada mes' },
  },
  /** Null has no end. */
  count: {
    fr: (count: number | null) =>
      count === null ? 'Jusqu’à ce que j’arrête' : `${count} rendez-vous`,
    ar: (count: number | null) => (count === null ? 'حتى الإيقاف' : arPlural(count, 'appointment')),
    en: (count: number | null) =>
      count === null ? 'Until stopped' : `${count} ${count === 1 ? 'booking' : 'bookings'}`,
    es: (count: number | null) =>
      count === null ? 'Hasta que se detenga' : `${count} ${count === 1 ? 'cita' : 'citas'}`,
  },
  status: {
    pending: {
      fr: 'En attente de l’accord du professionnel',
      ar: 'في انتظار موافقة المهني',
      en: 'Waiting for the professional’s consent',
      es: 'A la espera del acuerdo del profesional',
    },
    active: {
      fr: 'Série en cours',
      ar: 'السلسلة جارية',
      en: 'Series in progress',
      es: 'Serie en curso',
    },
    declined: {
      fr: 'Série non acceptée : chaque date est demandée séparément',
      ar: 'لم تُقبل السلسلة: يُطلب كل موعد على حدة',
      en: 'Series not accepted: each date is requested separately',
      es: 'Serie no aceptada: cada fecha se solicita por separado',
    },
    stopped: {
      fr: 'Série arrêtée',
      ar: 'السلسلة متوقفة',
      en: 'Series stopped',
      es: 'Serie detenida',
    },
  },
  dateOf: {
    fr: (index: number, total: number | null) => `Date ${index}` + (total ? ` sur ${total}` : ''),
    ar: (index: number, total: number | null) => `الموعد ${index}` + (total ? ` من ${total}` : ''),
    en: (index: number, total: number | null) => `Date ${index}` + (total ? ` of ${total}` : ''),
    es: (index: number, total: number | null) => `Fecha ${index}` + (total ? ` de ${total}` : ''),
  },
  /** Without a count it has no end, which the client alone would call "until I stop". */
  proAsk: {
    fr: (frequency: string, count: string | null) =>
      `Le client demande ce rendez-vous ${frequency.toLowerCase()}, ${count?.toLowerCase() ?? 'sans date de fin'}.`,
    ar: (frequency: string, count: string | null) =>
      `يطلب الزبون هذا الموعد ${frequency}، ${count ?? 'دون تاريخ نهاية'}.`,
    en: (frequency: string, count: string | null) =>
      `The client asks for this appointment ${frequency.toLowerCase()}, ${count?.toLowerCase() ?? 'with no end date'}.`,
    es: (frequency: string, count: string | null) =>
      `El cliente solicita esta cita ${frequency.toLowerCase()}, ${count?.toLowerCase() ?? 'sin fecha de fin'}.`,
  },
  proHelp: {
    fr: 'Accepter la série confirme cette date et ajoute les suivantes à votre agenda, 4 semaines à l’avance. Un jour où vous êtes absent ou déjà pris, la date vous est soumise comme une demande normale.',
    ar: 'قبول السلسلة يؤكد هذا الموعد ويضيف المواعيد التالية إلى مفكرتك، قبل 4 أسابيع. إذا كنت غائبًا أو مشغولًا في أحد الأيام، يصلك الموعد كطلب عادي.',
    en: 'Accepting the series confirms this date and adds the next ones to your calendar, 4 weeks ahead. On a day when you are away or already busy, the date comes to you as an ordinary request.',
    es: 'Aceptar la serie confirma esta fecha y añade las siguientes a su agenda, con 4 semanas de antelación. Si un día está ausente u ocupado, la fecha le llega como una solicitud normal.',
  },
  accept: {
    fr: 'Accepter la série',
    ar: 'قبول السلسلة',
    en: 'Accept the series',
    es: 'Aceptar la serie',
  },
  decline: {
    fr: 'Seulement cette date',
    ar: 'هذا الموعد فقط',
    en: 'Only this date',
    es: 'Solo esta fecha',
  },
  stopTitle: {
    fr: 'Arrêter la série',
    ar: 'إيقاف السلسلة',
    en: 'Stop the series',
    es: 'Detener la serie',
  },
  stopHelp: {
    fr: 'Les prochaines dates ne seront plus créées, et les dates suivantes déjà prévues sont annulées (sauf dans les 3 heures avant le rendez-vous). La première date de la série reste prévue : annulez-la à part si besoin.',
    ar: 'لن تُضاف مواعيد جديدة، وتُلغى المواعيد التالية المبرمجة (إلا خلال الساعات الثلاث قبل الموعد). يبقى أول موعد في السلسلة مبرمجًا: ألغه على حدة عند الحاجة.',
    en: 'No more dates will be created, and the following dates already planned are cancelled (except within 3 hours of the appointment). The first date of the series stays planned: cancel it separately if needed.',
    es: 'No se crearán más fechas y las siguientes ya previstas se cancelan (salvo en las 3 horas anteriores a la cita). La primera fecha de la serie se mantiene: cancélela aparte si hace falta.',
  },
} satisfies TextRows;
