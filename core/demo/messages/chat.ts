/*
 * Stores and lists the messages of a booking's chat for its two parties. The send methods share
 * one order: find the caller's party, return what an earlier try stored, check that the chat takes
 * this kind of message, check the limits, then add. Retries come before the checks so that they
 * still succeed after the chat has closed or filled up. Text also goes through notifyOther, which
 * stays quiet while a recent notification is unread, and markRead ends that quiet by stamping the
 * notifications too.
 */
import type { MessagesApi } from '@/core/api/contract';
import type { Booking, BookingMessage } from '@/core/api/records';
import { chatOpen } from '@/core/domain/bookingRules';
import { brand } from '@/core/domain/brand';
import { cutText } from '@/core/domain/cutText';
import { uuid } from '@/core/domain/ids';
import { MINUTE_MS, toMs } from '@/core/domain/instants';
import { maskContacts } from '@/core/domain/contacts/maskContacts';
import type { BookingStatus } from '@/core/domain/types';
import { addMessage } from '../rules/addMessage';
import type { BookingParty } from '../rules/bookingParty';
import { keepPhoto, keepVideo } from '../seed/chatMedia';
import type { DemoStore } from '../DemoStore';
import { demoExactNow } from '../seed/demoTexts';
import { fail } from '../store/fail';
import type { DemoFrame } from '../frame';
import { jpegAddress } from '@/core/domain/jpegAddress';
import { clone, iso } from '../store/rows';

type ChatApi = Pick<
  MessagesApi,
  'list' | 'send' | 'sendLocation' | 'sendPhoto' | 'sendVideo' | 'markRead'
>;

const TEXT_MAX = 1000;
const PHOTO_MAX_BYTES = 3 * 1024 * 1024;
const VIDEO_MAX_BYTES = 10 * 1024 * 1024;
const VIDEO_MAX_MS = 21_000;
const MAX_VIDEOS = 3;
/** For as long, one unread notification speaks for all messages of a chat. */
const NOTIFIED_MS = 5 * MINUTE_MS;

const takesLocations: readonly BookingStatus[] = ['accepted', 'in_progress'];
/**
 * A pending booking takes photos and videos but no location yet. Text follows chatOpen instead of
 * these lists.
 */
const takesMedia: readonly BookingStatus[] = ['pending', ...takesLocations];

export function demoChat({ store, myParty }: DemoFrame): ChatApi {
  /** What an earlier try has stored already. */
  const sentBefore = (senderId: string, clientId?: string | null): BookingMessage | undefined =>
    clientId
      ? store.messages.find((row) => row.sender_id === senderId && row.client_id === clientId)
      : undefined;

  // A closed chat is reported before a block, so with both the sender gets CHAT_CLOSED.
  const requireOpen = ({ booking }: BookingParty, isOpen: boolean): void => {
    if (!isOpen) fail('CHAT_CLOSED');
    if (store.isBlocked(booking.customer_id, booking.professional_id)) fail('USER_BLOCKED');
  };

  const add = (
    { booking, role }: BookingParty,
    clientId: string | null | undefined,
    content: Pick<BookingMessage, 'body'> & Partial<BookingMessage>,
  ): BookingMessage =>
    clone(addMessage(store, booking, role, { ...content, client_id: clientId ?? null }));

  return {
    list: async (bookingId, page) => {
      const { booking } = myParty(bookingId);
      const all = store.messagesOf(booking.id);
      // `before` is the first message of the page already shown. With three messages and a limit
      // of 2, the first page is slice(1, 3); before its first message `end` is 1, which gives
      // slice(0, 1). An unknown `before` gives -1 and so an empty page.
      const end = page?.before ? all.findIndex(({ id }) => id === page.before?.id) : all.length;
      const shown = page ? all.slice(Math.max(0, end - page.limit), Math.max(0, end)) : all;
      // A row without a kind counts as text. Other kinds keep their body as stored.
      return shown.map((row) => ({
        ...clone(row),
        ...((row.kind ?? 'text') === 'text' && { body: demoExactNow(row.body) }),
      }));
    },

    send: async (bookingId, body, clientId) => {
      const party = myParty(bookingId);
      const sent = sentBefore(party.userId, clientId);
      // A client id that was used in another chat is refused, since returning that message would
      // answer for the wrong booking.
      if (sent) return sent.booking_id === bookingId ? clone(sent) : fail('VALIDATION');

      const text = body.trim();
      if (!text || text.length > TEXT_MAX) fail('VALIDATION');
      requireOpen(party, chatOpen(party.booking));
      // The masked text is what gets stored and also what the notification quotes, so neither
      // shows the contact details that were masked. The length limit applies to the text before
      // masking.
      const masked = maskContacts(text);
      const message = add(party, clientId, { body: masked });
      notifyOther(store, party, masked);
      return message;
    },

    sendLocation: async (bookingId, latitude, longitude, clientId) => {
      const party = myParty(bookingId);
      const sent = sentBefore(party.userId, clientId);
      if (sent) return clone(sent);
      requireOpen(party, takesLocations.includes(party.booking.status));
      const body = 'Position partagée';
      return add(party, clientId, { kind: 'location', body, latitude, longitude });
    },

    sendPhoto: async (bookingId, jpeg, clientId) => {
      const party = myParty(bookingId);
      const sent = sentBefore(party.userId, clientId);
      if (sent) return clone(sent);
      requireOpen(party, takesMedia.includes(party.booking.status));
      if (jpeg.length > PHOTO_MAX_BYTES) fail('PHOTO_TOO_LARGE');

      const photo_path = newPath(party, 'jpg');
      keepPhoto(photo_path, jpegAddress(jpeg));
      return add(party, clientId, { kind: 'photo', body: 'Photo', photo_path });
    },

    sendVideo: async (bookingId, video, extension, durationMs, clientId) => {
      const party = myParty(bookingId);
      const sent = sentBefore(party.userId, clientId);
      if (sent) return clone(sent);
      requireOpen(party, takesMedia.includes(party.booking.status));
      // The limit counts the sender's own videos in this chat, so each party may send three. A
      // retry has returned above and does not count again.
      const own = store
        .messagesOf(bookingId)
        .filter((row) => row.kind === 'video' && row.sender_id === party.userId);
      if (own.length >= MAX_VIDEOS) fail('VIDEO_LIMIT');
      if (durationMs > VIDEO_MAX_MS) fail('VIDEO_TOO_LONG');
      // A byte array tells its size by `length`, the other accepted form by `size`.
      const bytes = video instanceof Uint8Array ? video.length : video.size;
      if (bytes > VIDEO_MAX_BYTES) fail('VIDEO_TOO_LARGE');

      const video_path = newPath(party, extension);
      keepVideo(video_path, video, extension === 'mov' ? 'video/quicktime' : 'video/mp4');
      // The limit was checked before rounding: 21000.4 is refused although it would round to
      // 21000.
      const video_duration_ms = Math.round(durationMs);
      return add(party, clientId, { kind: 'video', body: 'Vidéo', video_path, video_duration_ms });
    },

    markRead: async (bookingId) => {
      const { userId } = myParty(bookingId);
      const now = iso();
      for (const message of store.messagesOf(bookingId)) {
        // `??=` keeps the time of the first reading when the chat is opened again.
        if (message.sender_id !== userId) message.read_at ??= now;
      }
      for (const notification of store.notifications) {
        if (isAbout(notification, userId, bookingId)) notification.read_at ??= now;
      }
    },
  };
}

const newPath = ({ booking, userId }: BookingParty, extension: string): string =>
  `${booking.id}/${userId}/${uuid()}.${extension}`;

const isAbout = (
  row: DemoStore['notifications'][number],
  userId: string,
  bookingId: string,
): boolean =>
  row.type === 'booking_message' && row.user_id === userId && row.booking_id === bookingId;

/**
 * Only an unread notification younger than five minutes keeps this quiet. After one at 10:00, a
 * message at 10:04 adds none and leaves the window as it is, so a message at 10:06 notifies again.
 */
function notifyOther(store: DemoStore, { booking, role, otherId }: BookingParty, text: string) {
  const since = Date.now() - NOTIFIED_MS;
  const knows = store.notifications.some(
    (row) =>
      isAbout(row, otherId, booking.id) && row.read_at === null && toMs(row.created_at) > since,
  );
  if (knows) return;
  const excerpt = text.length > 80 ? `${cutText(text, 80)}…` : text;
  store.notify(
    otherId,
    'booking_message',
    'Nouveau message',
    `${senderName(store, booking, role)} : ${excerpt}`,
    booking.id,
  );
}

/**
 * `||` also replaces an empty name, so the title line does not start with a bare colon.
 */
const senderName = (store: DemoStore, booking: Booking, role: BookingParty['role']): string =>
  (role === 'customer'
    ? booking.customer_first_name
    : store.professional(booking.professional_id)?.display_name) || brand.name;
