import { settings } from '@/core/domain/settings';

import { createLeaveRequest } from './createLeaveRequest';
import { askForSession, sessionSource, webSessionToken } from './openWebSession';
import { isProPage, pageRequest } from './pageAddresses';
import { readPageMessage } from './pageMessages';
import { siteMessageOutcome } from './siteMessageOutcome';

const mockInvoke = jest.fn();
jest.mock('@/core/api/backend', () => ({
  supabase: { functions: { invoke: (...given: unknown[]) => mockInvoke(...given) } },
}));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const pro = settings.proSiteUrl;
const site = settings.siteUrl;
const id = '92d9db50-37ca-4473-894b-41ca8d0eb4f5';

it.each([
  [pro, true],
  [`${pro}/pro/agenda?x=1`, true],
  [site, false],
  [`${pro}.elsewhere.example/pro`, false],
  [`${pro}@elsewhere.example/pro`, false],
  [pro.replace('https', 'http'), false],
  ['about:blank', false],
  ['', false],
])('listens to %s: %s', (address, expected) => expect(isProPage(address)).toBe(expected));

it.each([
  [`${pro}/pro`, { kind: 'load' }],
  [`${site}/conditions`, { kind: 'load' }],
  ['blob:x', { kind: 'load' }],
  [`${pro}/appel/${id}?go=1`, { kind: 'call', id, go: true }],
  [`${site}/appel/${id}`, { kind: 'call', id, go: false }],
  [`${site}/conditions?from=https://x/appel/${id}`, { kind: 'load' }],
  [`https://elsewhere.example/appel/${id}`, { kind: 'outside' }],
  [`${site}.elsewhere.example/`, { kind: 'outside' }],
  ['mailto:a@kavo.example', { kind: 'outside' }],
])('a page that goes to %s: %j', (address, expected) => {
  expect(pageRequest(address, true)).toEqual(expected);
  expect(pageRequest(address, false)).toEqual({ kind: 'load' });
});

it.each([
  ['{', null],
  ['null', null],
  ['"pro-tabs"', null],
  ['{"type":"navigate","href":"/pro"}', null],
  ['{"type":"open-trip","id":5}', null],
  ['{"type":"leave-answer"}', { type: 'leave-answer', ok: true }],
  ['{"type":"leave-answer","ok":false}', { type: 'leave-answer', ok: false }],
  [
    '{"type":"pro-tabs","path":7,"tabs":[null,{"href":"/pro/messages","badge":3}]}',
    {
      type: 'pro-tabs',
      path: null,
      tabs: [
        { href: '', badge: 0 },
        { href: '/pro/messages', badge: 3 },
      ],
    },
  ],
])('reads %s', (text, expected) => expect(readPageMessage(text)).toEqual(expected));

it.each([
  ['nothing was wanted', null, {}, '- follow'],
  ['another page, a second after the app navigated', 1000, {}, '- stay'],
  ['another page, five seconds after', 5000, {}, 'clear follow'],
  ['the wanted page', 1000, { sitePath: '/pro/a' }, 'clear follow'],
  ['another page long after the app went to a screen', 5000, { wantedIsNative: true }, '- stay'],
  ['any page under a screen', null, { nativeShown: true }, '- stay'],
] as const)('a page reports where it is: %s', (_, sinceMs, report, expected) => {
  const outcome = siteMessageOutcome({
    wanted: sinceMs === null ? null : { path: '/pro/a', until: 4000 },
    sitePath: '/pro/b',
    now: sinceMs ?? 0,
    wantedIsNative: false,
    nativeShown: false,
    ...report,
  });
  expect(`${outcome.clearWanted ? 'clear' : '-'} ${outcome.followSite ? 'follow' : 'stay'}`).toBe(
    expected,
  );
});

it('leaves a page that agrees or says nothing, and not one that objects or is asking', () => {
  const { ask, answer, wait } = createLeaveRequest();
  const leave = jest.fn();
  const askPage = jest.fn();
  ask(leave, askPage);
  answer(false);
  jest.advanceTimersByTime(2000);
  expect([askPage.mock.calls.length, leave.mock.calls.length]).toEqual([1, 0]);

  ask(leave, askPage);
  wait();
  jest.advanceTimersByTime(60_000);
  expect(leave).not.toHaveBeenCalled();
  answer(true);
  answer(true);
  expect(leave).toHaveBeenCalledTimes(1);

  ask(leave, askPage);
  jest.advanceTimersByTime(1500);
  expect(leave).toHaveBeenCalledTimes(2);
});

it.each([
  [{ data: { token_hash: 'abc' }, error: null }, { token: 'abc' }],
  [{ data: {}, error: null }, null],
  [{ data: null, error: { context: { status: 401 } } }, 'expired'],
  [{ data: null, error: { context: { status: 403 } } }, 'denied'],
  [{ data: null, error: { context: { status: 429 } } }, 'limited'],
  [{ data: null, error: { context: { status: 500 } } }, null],
])('the server answers %j', async (answer, expected) => {
  mockInvoke.mockResolvedValue(answer);
  expect(await webSessionToken()).toEqual(expected);
});

it('asks four times within 17 seconds, and no more once it is refused or stopped', async () => {
  const ask = jest.fn().mockResolvedValue(null);
  const silent = askForSession(ask, new AbortController().signal);
  await jest.advanceTimersByTimeAsync(17_000);
  expect(await silent).toBeNull();
  expect(ask).toHaveBeenCalledTimes(4);

  ask.mockClear().mockResolvedValueOnce('limited');
  const refused = askForSession(ask, new AbortController().signal);
  await jest.advanceTimersByTimeAsync(20_000);
  expect(await refused).toBe('limited');
  expect(ask).toHaveBeenCalledTimes(1);

  ask.mockClear();
  const run = new AbortController();
  const stopped = askForSession(ask, run.signal);
  await jest.advanceTimersByTimeAsync(0);
  run.abort();
  await jest.advanceTimersByTimeAsync(20_000);
  expect(await stopped).toBeNull();
  expect(ask).toHaveBeenCalledTimes(1);
});

it('signs in by a form, so that the token stands in no address', () => {
  const source = sessionSource({ token: 'a&b', isArabic: false, theme: 'dark', next: '/pro/x' });
  expect(source.uri).toBe(`${pro}/api/app-session`);
  expect(source.form).toBe('token_hash=a%26b&lang=fr&theme=dark&next=%2Fpro%2Fx');
});
