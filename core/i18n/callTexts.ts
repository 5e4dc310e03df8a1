import type { BookingMessage } from '@/core/api/records';
import { textsFor } from '@/core/domain/featureTexts';
import type { FeatureTexts } from '@/core/domain/types';

const texts: FeatureTexts<{
  answered: string;
  missed: string;
  noAnswer: string;
  cancelled: string;
  declined: string;
  callBack: string;
  audio: string;
  video: string;
  min: string;
  s: string;
}> = {
  fr: {
    answered: 'Appel',
    missed: 'Appel manqué',
    noAnswer: 'Pas de réponse',
    cancelled: 'Appel annulé',
    declined: 'Appel refusé',
    callBack: 'Rappeler',
    audio: 'Appel audio',
    video: 'Appel vidéo',
    min: 'min',
    s: 's',
  },
  ar: {
    answered: 'مكالمة',
    missed: 'مكالمة فائتة',
    noAnswer: 'لا يوجد رد',
    cancelled: 'مكالمة ملغاة',
    declined: 'مكالمة مرفوضة',
    callBack: 'معاودة الاتصال',
    audio: 'مكالمة صوتية',
    video: 'مكالمة فيديو',
    min: 'د',
    s: 'ث',
  },
  en: {
    answered: 'Call',
    missed: 'Missed call',
    noAnswer: 'No answer',
    cancelled: 'Call cancelled',
    declined: 'Call declined',
    callBack: 'Call back',
    audio: 'Voice call',
    video: 'Video call',
    min: 'min',
    s: 's',
  },
  es: {
    answered: 'Llamada',
    missed: 'Llamada perdida',
    noAnswer: 'Sin respuesta',
    cancelled: 'Llamada cancelada',
    declined: 'Llamada rechazada',
    callBack: 'Devolver la llamada',
    audio: 'Llamada de voz',
    video: 'Videollamada',
    min: 'min',
    s: 's',
  },
};

/** "45 s", "2 min 5 s" */
export function callDuration(seconds: number, locale = 'fr'): string {
  const { min, s } = textsFor(texts, locale);
  const total = Math.max(0, Math.floor(seconds));
  return total < 60 ? `${total} ${s}` : `${Math.floor(total / 60)} ${min} ${total % 60} ${s}`;
}

const answeredCall = (seconds: number, locale: string) =>
  `${textsFor(texts, locale).answered} · ${callDuration(seconds, locale)}`;

export type CallMessage = Pick<
  BookingMessage,
  'sender_id' | 'call_outcome' | 'call_seconds' | 'call_video'
>;

export interface CallBubble {
  label: string;
  /** Someone else's call did not reach the user. */
  missedByMe: boolean;
  callBackLabel: string;
  mediaLabel: string;
  video: boolean;
}

export function callBubble(message: CallMessage, myUserId: string, locale = 'fr'): CallBubble {
  const own = textsFor(texts, locale);
  const outcome = message.call_outcome ?? 'missed';
  const isMine = message.sender_id === myUserId;
  const video = Boolean(message.call_video);

  let label = own.missed;
  if (outcome === 'answered') label = answeredCall(message.call_seconds ?? 0, locale);
  else if (outcome === 'declined') label = own.declined;
  else if (isMine) label = outcome === 'cancelled' ? own.cancelled : own.noAnswer;

  return {
    label,
    missedByMe: !isMine && (outcome === 'missed' || outcome === 'cancelled'),
    callBackLabel: own.callBack,
    mediaLabel: video ? own.video : own.audio,
    video,
  };
}

const ANSWERED_SUMMARY = /^Appel · (?:(\d+) min )?(\d+) s$/;

/**
 * The last message of a conversation, in the user's language: the backend stores calls there as
 * French summaries. Anything else is somebody's own words and stays as it is.
 */
export function inboxPreview(body: string, locale = 'fr', fromMe?: boolean): string {
  const { missed, noAnswer, cancelled, declined } = textsFor(texts, locale);
  if (body === texts.fr.declined) return declined;
  if (body === texts.fr.missed) return fromMe ? noAnswer : missed;
  if (body === texts.fr.cancelled) return fromMe === false ? missed : cancelled;

  const answered = ANSWERED_SUMMARY.exec(body);
  if (!answered) return body;
  const [, minutes = '0', seconds = '0'] = answered;
  return answeredCall(Number(minutes) * 60 + Number(seconds), locale);
}
