import type { IncomingCallPush } from '@/core/domain/incomingCall';
import type { SystemCallEvent } from '@/platform/types';

import { createCallBridge } from './createCallBridge';
import { noticeTexts } from './noticeTexts';

const callId = 'aaaaaaaa-0000-4000-8000-000000000001';
const bookingId = 'bbbbbbbb-0000-4000-8000-000000000002';

const aPush = (change: Partial<IncomingCallPush> = {}): IncomingCallPush => ({
  kind: 'call_incoming',
  callId,
  bookingId,
  callerName: 'Salma',
  createdAt: new Date().toISOString(),
  video: false,
  ...change,
});

/** A phone and a service whose every part writes down what it is told. */
function aPhone({ earlier = [] as SystemCallEvent[], declined = [] as string[] } = {}) {
  const told: string[] = [];
  const note = (name: string) => (id: string, detail?: unknown) =>
    void told.push([name, id === callId ? '' : id, detail].filter(Boolean).join(' '));
  let hear: (event: SystemCallEvent) => void = () => {};
  let tellStatus: (status: string) => void = () => {};
  let status = 'ringing';
  let finishSetUp = () => {};
  const isSetUp = new Promise<void>((resolve) => (finishSetUp = resolve));

  const bridge = createCallBridge({
    system: {
      setUp: () => isSetUp,
      listen: (listener) => void (hear = listener),
      earlierEvents: async () => earlier,
      showIncoming: ({ id }) => note('show')(id),
      startOutgoing: ({ id }) => note('start')(id),
      reportConnecting: note('connecting'),
      reportConnected: note('connected'),
      answer: note('answer'),
      setActive: note('active'),
      setMuted: note('mute'),
      end: note('end'),
    },
    notice: {
      showIncomingCall: ({ callId: id }) => note('notice')(id),
      cancelIncomingCall: note('cancel notice'),
      releaseLockScreen: () => {},
      consumePendingDeclines: () => declined,
    },
    service: {
      status: async () => status as never,
      update: async (id, action) => note('tell')(id, action),
      watchStatus: (_id, onStatus) => {
        tellStatus = onStatus;
        return () => {};
      },
    },
    texts: noticeTexts('fr'),
    openCall: ({ params }) => void told.push(`open ${params.answer}`),
    onAnswered: () => {},
  });
  return {
    bridge,
    finishSetUp,
    event: (event: SystemCallEvent) => hear(event),
    /** `isHeard`: whether the line brings the news of it. */
    setStatus: (next: string, { isHeard = true } = {}) => {
      status = next;
      if (isHeard) tellStatus(next);
    },
    /** Everything since the last question. */
    told: async () => {
      for (let turn = 0; turn < 10; turn++) await Promise.resolve();
      return told.splice(0);
    },
  };
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

async function aRingingPhone() {
  const phone = aPhone();
  phone.finishSetUp();
  await phone.bridge.onPush(aPush());
  expect(await phone.told()).toEqual(['show', 'notice']);
  return phone;
}

it('shows a call once, however often and early it is announced', async () => {
  const phone = aPhone();
  void phone.bridge.onPush(aPush());
  void phone.bridge.onPush(aPush());
  phone.finishSetUp();
  expect(await phone.told()).toEqual(['show', 'notice']);
  void phone.bridge.onPush(aPush());
  expect(await phone.told()).toEqual([]);
});

it('shows no call that ended while it was being prepared', async () => {
  const phone = aPhone();
  void phone.bridge.onPush(aPush());
  void phone.bridge.onPush(aPush({ kind: 'call_end' }));
  phone.finishSetUp();
  const told = await phone.told();
  expect(told).not.toContain('show');
  expect(told).not.toContain('notice');
});

it.each([
  ['ringing', []],
  ['active', ['cancel notice', 'end answeredElsewhere']],
  ['declined', ['cancel notice', 'end declinedElsewhere']],
  ['ended', ['cancel notice', 'end missed']],
])('follows a ringing call that becomes %s', async (status, expected) => {
  const phone = await aRingingPhone();
  phone.setStatus(status);
  expect(await phone.told()).toEqual(expected);
});

it('falls silent for a caller who gave up, though the line brought no news of it', async () => {
  const phone = await aRingingPhone();
  phone.setStatus('missed', { isHeard: false });
  await jest.advanceTimersByTimeAsync(6000);
  expect(await phone.told()).toEqual(['cancel notice', 'end missed']);
});

it('keeps an answered call that is over for the other phones, until it is over', async () => {
  const phone = await aRingingPhone();
  phone.event({ kind: 'answer', callId: callId.toUpperCase() });
  phone.event({ kind: 'answer', callId });
  expect(await phone.told()).toEqual(['cancel notice', 'active', 'open 1']);
  expect(phone.bridge.answered()).toBe(true);

  phone.setStatus('active');
  await phone.bridge.onPush(aPush({ kind: 'call_end' }));
  expect(await phone.told()).toEqual(['cancel notice']);
  phone.setStatus('ended');
  expect(await phone.told()).toEqual(['cancel notice', 'end remoteEnded']);
  expect(phone.bridge.inProgress()).toBe(false);
});

it('tells the service what the user ended, and not what it ended itself', async () => {
  const declined = await aRingingPhone();
  declined.event({ kind: 'end', callId });
  expect(await declined.told()).toContain('tell decline');

  const hungUp = await aRingingPhone();
  hungUp.event({ kind: 'answer', callId });
  hungUp.event({ kind: 'end', callId });
  expect(await hungUp.told()).toContain('tell hangup');

  const rangOut = await aRingingPhone();
  jest.advanceTimersByTime(45_000);
  rangOut.event({ kind: 'end', callId });
  expect(await rangOut.told()).toEqual(['cancel notice', 'end unanswered']);
});

it('catches up with what happened before it ran', async () => {
  const payload = { type: 'call_incoming', call_id: callId, booking_id: bookingId };
  const shown = { kind: 'shown', callId, payload } as const;
  const created_at = new Date().toISOString();
  const phone = aPhone({
    earlier: [
      { ...shown, payload: { ...payload, created_at } },
      { kind: 'answer', callId },
    ],
    declined: [callId, 'another'],
  });
  phone.finishSetUp();
  await phone.bridge.setUp();
  // The call is followed again, so an old decline of it no longer counts.
  expect(await phone.told()).toEqual(['cancel notice', 'active', 'open 1', 'tell another decline']);

  const late = aPhone({ earlier: [shown, { kind: 'end', callId }] });
  late.finishSetUp();
  await late.bridge.setUp();
  expect(await late.told()).toContain('tell decline');
});

it('answers from the notice’s link, and only the call that rings', async () => {
  const phone = await aRingingPhone();
  await phone.bridge.onUrl(`kavo://call/${bookingId}?call=${callId}`);
  await phone.bridge.onUrl(`kavo://call/${bookingId}?call=${bookingId}&answer=1`);
  await phone.bridge.onUrl(`kavo://other/${bookingId}?call=${callId}&answer=1`);
  expect(await phone.told()).toEqual([]);
  await phone.bridge.onUrl(`kavo://call/${bookingId}?call=${callId}&answer=1`);
  // The link itself opens the call screen.
  expect(await phone.told()).toEqual(['cancel notice', 'answer', 'active']);
});

it('rings no more once answered in the app, and ends here when the call screen is left', async () => {
  const phone = await aRingingPhone();
  phone.bridge.leave(callId);
  expect(await phone.told()).toEqual([]);
  phone.bridge.answer(callId);
  phone.event({ kind: 'answer', callId });
  expect(await phone.told()).toEqual(['cancel notice', 'answer', 'active']);
  phone.bridge.leave(callId);
  // Another device may have answered it: the service hears nothing.
  expect(await phone.told()).toEqual(['cancel notice', 'end remoteEnded']);
});

it.each(['answer', 'decline'] as const)(
  'stays silent for a push that comes after the %s in the app',
  async (press) => {
    const phone = aPhone();
    phone.finishSetUp();
    phone.bridge[press](callId.toUpperCase());
    await phone.bridge.onPush(aPush());
    expect(await phone.told()).toEqual([]);
  },
);

it('falls silent at once when declined in the app, which tells the service itself', async () => {
  const phone = await aRingingPhone();
  phone.bridge.decline(callId);
  phone.event({ kind: 'end', callId });
  phone.setStatus('declined');
  expect(await phone.told()).toEqual(['cancel notice', 'end declinedElsewhere']);
});

it('leaves a call to the call screen that has taken it', async () => {
  const phone = await aRingingPhone();
  const onEnd = jest.fn();
  const handlers = { onEnd, onFail: () => {}, onMute: () => {} };
  await phone.bridge.beginUi(callId, handlers, { name: '', video: false, outgoing: false });
  phone.event({ kind: 'answer', callId });
  expect(await phone.told()).toEqual(['cancel notice', 'answer']);
  phone.event({ kind: 'end', callId });
  expect(onEnd).toHaveBeenCalledTimes(1);
  expect(await phone.told()).toEqual([]);
});
