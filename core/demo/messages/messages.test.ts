/*
 * Tests chats, blocks and profile reports through the demo's public API, on one booking between
 * the demo's customer and professional. openChat puts that booking into the wanted status and
 * empties messages and notifications, so counts start at zero. `attempt` turns a refusal into its
 * code, which lets success and failure be compared as plain texts. The customer is signed in until
 * `as` switches sides. The clock stands still, so time-based limits do not run out within a test.
 */
import type { BookingStatus } from '@/core/domain/types';
import { DEMO_IDS } from '../seed/demoAccounts';
import { NOW, openDemo } from '../openDemo.fixture';

beforeEach(() => jest.useFakeTimers({ now: NOW }));
afterEach(() => jest.useRealTimers());

const { customer, professional } = DEMO_IDS;

/** A chat between the demo's client and professional that nobody has written in yet. */
function openChat(status: BookingStatus = 'accepted') {
  const demo = openDemo();
  const { store } = demo;
  const booking = store.bookings.find(
    (row) => row.customer_id === customer && row.professional_id === professional,
  );
  if (!booking) throw new Error('The demo opens without a booking of the two');
  // Written straight to the store's row, so a test can start in a status without going through the
  // steps that lead there.
  booking.status = status;
  store.messages = [];
  store.notifications = [];
  return { ...demo, id: booking.id, messages: demo.api.messages };
}

const attempt = (work: Promise<unknown>) =>
  work.then(
    () => 'sent',
    ({ code }: { code: string }) => code,
  );

// Text stays open after the visit and during a dispute, while places and photos do not. A pending
// booking takes a photo but no place.
it.each([
  ['pending', 'sent', 'CHAT_CLOSED', 'sent'],
  ['in_progress', 'sent', 'sent', 'sent'],
  ['completed', 'sent', 'CHAT_CLOSED', 'CHAT_CLOSED'],
  ['disputed', 'sent', 'CHAT_CLOSED', 'CHAT_CLOSED'],
  ['expired', 'CHAT_CLOSED', 'CHAT_CLOSED', 'CHAT_CLOSED'],
] as const)('%s: text %s, place %s, photo %s', async (status, text, place, photo) => {
  const { messages, id } = openChat(status);
  expect(await attempt(messages.send(id, 'Bonjour'))).toBe(text);
  expect(await attempt(messages.sendLocation(id, 31.6, -8))).toBe(place);
  expect(await attempt(messages.sendPhoto(id, Uint8Array.of(0xff, 0xd8), 'p'))).toBe(photo);
});

it('stores a retried message once, also when the chat has closed since', async () => {
  const { messages, id, store } = openChat();
  const first = await messages.send(id, 'Appelez le 06 12 34 56 78', 'c1');
  expect(first.body).toBe('Appelez le •••');

  await messages.block(id);
  expect(await attempt(messages.send(id, 'Encore', 'c2'))).toBe('USER_BLOCKED');
  // The chat is blocked by now, yet the known client id returns the stored message before that
  // check is reached.
  expect(await messages.send(id, 'Appelez le 06 12 34 56 78', 'c1')).toEqual(first);
  expect(store.messages).toHaveLength(1);

  const other = store.bookings.find((row) => row.customer_id === customer && row.id !== id);
  // The same client id in another booking is neither a retry nor a new message.
  expect(await attempt(messages.send(other?.id ?? '', 'Bonjour', 'c1'))).toBe('VALIDATION');
});

it('gives a chat in pages, the newest first', async () => {
  const { messages, id } = openChat();
  for (const text of ['un', 'deux', 'trois']) await messages.send(id, text);
  const last = await messages.list(id, { limit: 2 });
  // The last page reads oldest to newest, so its first entry, 'deux', marks where the earlier page
  // ends.
  const rest = await messages.list(id, { limit: 2, before: last[0] });
  expect([last, rest].map((page) => page.map(({ body }) => body))).toEqual([
    ['deux', 'trois'],
    ['un'],
  ]);
});

it('notifies once for messages in a row, and again once they were read', async () => {
  const { messages, id, store, as } = openChat();
  const told = () => store.notifications.filter((row) => row.user_id === professional).length;
  await messages.send(id, 'Bonjour');
  await messages.send(id, 'Vous êtes là ?');
  // The second message finds the first notification unread and less than five minutes old.
  expect(told()).toBe(1);

  as(professional);
  expect(await messages.unreadCounts()).toEqual({ [id]: 2 });
  expect(await messages.conversations()).toMatchObject([
    { booking_id: id, unread: 2, last_body: 'Vous êtes là ?', last_from_me: false },
  ]);
  await messages.markRead(id);
  expect(await messages.unreadCounts()).toEqual({});

  as(customer);
  await messages.send(id, 'Merci');
  // The clock has not moved, so it is the reading alone that allows a second notification.
  expect(told()).toBe(2);
});

it('limits videos by length, size and number', async () => {
  const { messages, id } = openChat();
  const send = (clientId: string, ms = 21_000, bytes = 1) =>
    attempt(messages.sendVideo(id, new Uint8Array(bytes), 'mp4', ms, clientId));
  expect(await send('long', 21_001)).toBe('VIDEO_TOO_LONG');
  // One byte over 10 MiB, with a short duration so that the length check, which comes first, lets
  // it through.
  expect(await send('large', 1000, 10 * 1024 * 1024 + 1)).toBe('VIDEO_TOO_LARGE');
  for (const clientId of ['a', 'b', 'c']) expect(await send(clientId)).toBe('sent');
  // This video is too long as well, but the number is checked before the length.
  expect(await send('d', 99_000)).toBe('VIDEO_LIMIT');
  // The limit is reached, but 'a' is already stored and counts as a retry.
  expect(await send('a')).toBe('sent');
});

it('shows the photos of a chat, its examples included', async () => {
  const { messages, id } = openChat();
  const { photo_path } = await messages.sendPhoto(id, Uint8Array.of(0xff, 0xd8), 'p');
  const paths = [photo_path ?? '', `${id}/exemple.svg`, `${id}/unknown.jpg`];
  // The bytes ff d8 read `/9g=` in base64. The unknown path gets no entry instead of an empty one.
  expect(Object.entries(await messages.photoUrls(paths))).toEqual([
    [paths[0], 'data:image/jpeg;base64,/9g='],
    [paths[1], expect.stringMatching(/^data:image\/svg\+xml;base64,/)],
  ]);
});

it('keeps the other’s block when one’s own is lifted', async () => {
  const { messages, id, as } = openChat();
  await messages.block(id);
  as(professional);
  expect(await messages.blockStatus(id)).toBe('blocked');
  expect(await messages.block(id)).toBe('blocked_by_me');
  // Lifting the professional's block uncovers the customer's, which 'blocked_by_me' had hidden.
  expect(await messages.unblock(id)).toBe('blocked');
});

it('takes a profile report once per subject and three a day', async () => {
  const { messages, store } = openChat();
  // Skips the first two approved professionals and takes the third as another subject.
  const [, , other] = store.professionals.filter((row) => row.status === 'approved');
  const report = (id: string, category: 'safety' | 'other') =>
    attempt(messages.reportProfile({ kind: 'professional', id }, category, 'Dix lettres'));
  expect(await report(professional, 'safety')).toBe('sent');
  expect(await report(professional, 'safety')).toBe('REPORT_ALREADY_OPEN');
  expect(await report(professional, 'other')).toBe('sent');
  expect(await report(other?.id ?? '', 'other')).toBe('sent');
  // Three reports have been accepted by now; the one refused as already open did not use up a
  // turn.
  expect(await report(other?.id ?? '', 'safety')).toBe('RATE_LIMITED');
  // Customers cannot report themselves. The target is resolved before the daily limit, hence this
  // code and not RATE_LIMITED.
  expect(await report(customer, 'other')).toBe('ACCOUNT_NOT_FOUND');
});
