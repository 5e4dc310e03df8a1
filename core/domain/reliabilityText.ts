import { textsFor } from '@/core/domain/featureTexts';
import type { FeatureTexts } from '@/core/domain/types';

export interface ReliabilityTexts {
  title: string;
  action: string;
  done: string;
  help: string;
  error: string;
}

const texts: FeatureTexts<ReliabilityTexts> = {
  fr: {
    title: 'Confirmez votre présence',
    action: 'Je confirme ma présence',
    done: 'Votre présence est reconfirmée.',
    help: 'Confirmez dans les 24 heures avant le rendez-vous. Sans réponse, votre réservation reste maintenue.',
    error:
      'La reconfirmation n’est pas disponible maintenant. Actualisez le rendez-vous et réessayez.',
  },
  ar: {
    title: 'تأكيد الحضور',
    action: 'أؤكد حضوري',
    done: 'تم تأكيد حضورك.',
    help: 'أكد حضورك خلال 24 ساعة قبل الموعد. لن يتم إلغاء الحجز تلقائيًا إذا لم تجب.',
    error: 'تأكيد الحضور غير متاح الآن. حدّث الموعد وحاول مجددًا.',
  },
  en: {
    title: 'Confirm your attendance',
    action: 'I will attend',
    done: 'Your attendance is confirmed.',
    help: 'Confirm within 24 hours before your appointment. No reply will not automatically cancel your booking.',
    error: 'Attendance confirmation is unavailable now. Refresh your booking and try again.',
  },
  es: {
    title: 'Confirme su asistencia',
    action: 'Confirmo mi asistencia',
    done: 'Su asistencia está confirmada.',
    help: 'Confirme en las 24 horas antes de su cita. Si no responde, su reserva se mantiene.',
    error:
      'La confirmación de asistencia no está disponible ahora. Actualice la cita e inténtelo de nuevo.',
  },
};

/** The block in which a client confirms that they will attend. */
export const reliabilityText = (locale: string): ReliabilityTexts => textsFor(texts, locale);
