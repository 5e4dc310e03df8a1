import { savedLocale } from '@/core/i18n/savedLocale';
import { textTables } from '@/core/i18n/textTables';
import { phoneNotifications } from '@/platform/phoneNotifications';

import { REQUEST_CHANNEL, REQUEST_SOUND, requestSoundReady } from './requestSound';

const texts = textTables({
  bookings: { fr: 'Réservations', ar: 'الحجوزات', en: 'Bookings', es: 'Reservas' },
  calls: { fr: 'Appels', ar: 'المكالمات', en: 'Calls', es: 'Llamadas' },
  requests: {
    fr: 'Nouvelles demandes clients',
    ar: 'طلبات الزبناء الجديدة',
    en: 'New client requests',
    es: 'Nuevas solicitudes de clientes',
  },
  decline: { fr: 'Refuser', ar: 'رفض', en: 'Decline', es: 'Rechazar' },
  answer: { fr: 'Répondre', ar: 'الرد', en: 'Answer', es: 'Responder' },
});

const RING = [0, 800, 400, 800, 400, 800, 400, 800];
const KNOCK = [0, 180, 120, 180, 120, 600];

/**
 * Android sorts notifications into channels, whose names the user reads in the phone's settings. An
 * existing one keeps its sound, whatever is asked for here, and takes the new name.
 */
export async function setUpChannels(): Promise<void> {
  const text = texts[await savedLocale()];
  const { setChannel, setButtons } = phoneNotifications;
  await setChannel('default', { name: text.bookings, importance: 'default' });

  // Without these two the notifications still come, only less loudly.
  const forCalls = async () => {
    await setChannel('calls', {
      name: text.calls,
      importance: 'max',
      vibration: RING,
      isPublic: true,
    });
    await setButtons('call', [
      { id: 'decline', title: text.decline, opensApp: false, isDestructive: true },
      { id: 'answer', title: text.answer, opensApp: true },
    ]);
  };
  await forCalls().catch(() => {});
  if (!requestSoundReady()) return;
  await setChannel(REQUEST_CHANNEL, {
    name: text.requests,
    importance: 'high',
    sound: REQUEST_SOUND,
    vibration: KNOCK,
    isPublic: true,
  }).catch(() => {});
}
