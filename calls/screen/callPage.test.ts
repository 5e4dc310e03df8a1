import type { BookingCall } from '@/core/api/records';

import {
  callPageAddress,
  callPageScript,
  callToAnswer,
  isSiteUrl,
  type CallParams,
} from './callAddress';
import { callExit } from './callExit';
import { endsWithScreen } from './closeLeftCall';
import { readPageMessage } from './readPageMessage';

const id = '92d9db50-37ca-4473-894b-41ca8d0eb4f5';
const call = id.toUpperCase();

it.each<[CallParams, string]>([
  [{ id }, ''],
  [{ id, go: '1' }, '&go=1'],
  [{ id, go: '1', video: '1' }, '&go=1&video=1'],
  [{ id, video: '1' }, ''],
  [{ id, answer: '1', call }, `&answer=1&call=${call}`],
  [{ id, answer: '1', call: 'x&go=1' }, ''],
  [{ id, answer: '0', call }, ''],
])('%j opens the call page with "%s"', (params, query) => {
  expect(callPageAddress(params, 'fr')).toBe(`https://kavo.example/appel/${id}?app=1${query}`);
  expect(callPageAddress(params, 'ar')).toContain('?app=1&lang=ar');
});

it('compares calls in lower case', () => {
  expect(callToAnswer({ id, answer: '1', call })).toBe(id);
});

it('gives the session to the web site alone', () => {
  const script = callPageScript({ accessToken: 'a"</script>', refreshToken: 'r' }, true);
  const runAt = (origin: string) => {
    const window: Record<string, unknown> = { location: { origin } };
    // oxlint-disable-next-line typescript/no-implied-eval -- a page runs it in the same way.
    new Function('window', script)(window);
    return window.__KAVO_SESSION;
  };
  expect(runAt('https://kavo.example')).toEqual({
    access_token: 'a"</script>',
    refresh_token: 'r',
  });
  for (const origin of ['http://kavo.example', 'https://kavo.example.org', 'null']) {
    expect(runAt(origin)).toBeUndefined();
  }
});

it.each([
  ['https://kavo.example/appel/1', true],
  ['https://kavo.example@elsewhere.example/', false],
  ['https://pro.kavo.example/', false],
  ['http://kavo.example/', false],
  ['about:blank', false],
  ['kavo', false],
])('takes %s for the web site: %s', (address, expected) => {
  expect(isSiteUrl(address)).toBe(expected);
});

type Row = Pick<BookingCall, 'id' | 'status' | 'caller_id'>;
const aCall = (status: Row['status'], caller_id = 'peer'): Row => ({ id, status, caller_id });

it.each<[string, Row, Row | null, string | null, boolean]>([
  ['one placed there, still ringing', aCall('ringing', 'me'), null, null, true],
  ['one answered there', aCall('active'), aCall('ringing'), null, true],
  ['one that still rings for the user', aCall('ringing'), aCall('ringing'), null, false],
  ['one under way before', aCall('active'), aCall('active'), null, false],
  ['the one it was opened to answer', aCall('active'), aCall('active'), id, true],
  ['one that is over', aCall('ended', 'me'), null, null, false],
])('leaving the screen ends %s: %#', (_what, current, atOpening, toAnswer, expected) => {
  expect(endsWithScreen(current, atOpening, toAnswer, 'me')).toBe(expected);
});

it.each([
  ['booking', 'customer', true, '/booking/[id]'],
  ['chat', 'customer', true, 'back'],
  ['chat', 'customer', false, '/booking/messages/[id]'],
  ['booking', 'professional', true, 'back'],
  ['booking', 'professional', false, '/pro'],
] as const)('towards the %s, a %s leaves (back: %s) to %s', (target, role, canGoBack, expected) => {
  const exit = callExit(role, target, canGoBack, id);
  expect(exit.kind === 'back' ? 'back' : exit.href).toBe(expected);
});

it.each([
  ['{"type":"speaker","on":1}', { type: 'speaker', on: false }],
  ['{"type":"chat","role":"customer"}', { type: 'chat', role: 'customer' }],
  ['{"type":"booking"}', { type: 'booking', role: 'professional' }],
  ['{"type":"other"}', null],
  ['null', null],
  ['camera', null],
])('reads %s', (text, expected) => {
  expect(readPageMessage(text)).toEqual(expected);
});
