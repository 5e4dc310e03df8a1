/*
 * Writes two ready-made conversations into the chats of bookings that already exist. Both seeders
 * make a `say` bound to one store, booking and starting time, then call it in time order with
 * minutes counted from that start. The content is spread last, so it can add fields such as a
 * photo path or a read time to the message.
 */
import type { Booking, BookingMessage } from '@/core/api/records';
import { uuid } from '@/core/domain/ids';
import { MINUTE_MS } from '@/core/domain/instants';
import { addMessage } from '../rules/addMessage';
import type { DemoTables } from '../store/DemoTables';
import { iso } from '../store/rows';
import { BARBER_CHAT } from './demoTexts';

/** Writes messages so many minutes after `from`. */
const speaker =
  (store: DemoTables, booking: Booking, from: number) =>
  (
    who: 'customer' | 'professional',
    minutes: number,
    content: Pick<BookingMessage, 'body'> & Partial<BookingMessage>,
  ): void =>
    void addMessage(store, booking, who, {
      created_at: iso(from + minutes * MINUTE_MS),
      ...content,
    });

/** About a leak, with a photo from each side, a place and a missed call. */
export function seedRepairChat(store: DemoTables, booking: Booking, from: number): void {
  const read_at = iso(from + 200 * MINUTE_MS);
  const say = speaker(store, booking, from);
  say('customer', 0, {
    body: 'Bonjour, l’eau coule sous l’évier de la cuisine dès que j’ouvre le robinet.',
    read_at,
  });
  // The path needs no stored photo: chatMedia.ts knows the ending `/exemple.svg` and draws a
  // picture for it. Another file name would show nothing unless a photo is kept under it.
  say('customer', 1, {
    kind: 'photo',
    body: 'Photo',
    photo_path: `${booking.id}/exemple.svg`,
    read_at,
  });
  say('professional', 12, {
    body: 'Bien reçu, merci. J’apporterai un siphon neuf et des joints.',
    read_at,
  });
  // This ending gets a picture in other colours, which tells the two sides' photos apart.
  say('professional', 13, {
    kind: 'photo',
    body: 'Photo',
    photo_path: `${booking.id}/exemple-pro.svg`,
    read_at,
  });
  say('customer', 55, {
    kind: 'location',
    body: 'Position partagée',
    latitude: 31.6346,
    longitude: -8.0105,
    read_at,
  });
  say('customer', 56, {
    body: 'Le code de la porte de l’immeuble est 2580.',
    read_at,
  });
  // A missed call has no length, hence the null, and unlike the messages above it is given no read
  // time.
  say('professional', 70, {
    kind: 'call',
    body: 'Appel manqué',
    call_id: uuid(),
    call_outcome: 'missed',
    call_seconds: null,
    call_video: false,
  });
}

/**
 * Stores only the French lines, because demoTexts.ts finds translations by the exact French text.
 * Each line is read before the next is written: sent at minutes 0, 4 and 6, read at 3, 6 and 8.
 */
export function seedBarberChat(store: DemoTables, booking: Booking, from: number): void {
  const say = speaker(store, booking, from);
  const [question, answer, thanks] = BARBER_CHAT;
  say('customer', 0, { body: question.fr, read_at: iso(from + 3 * MINUTE_MS) });
  say('professional', 4, { body: answer.fr, read_at: iso(from + 6 * MINUTE_MS) });
  say('customer', 6, { body: thanks.fr, read_at: iso(from + 8 * MINUTE_MS) });
}
