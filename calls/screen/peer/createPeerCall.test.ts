/*
 * Drives createPeerCall through whole calls with a fake service, media, phone and connection.
 * `aScreen` builds the fakes and returns handles to them; a test opens the call, lets pending
 * promises run with `turns`, feeds in status news or signals, and then reads the state. Two
 * records carry most checks: `told`, what went out to the service in order, and `devices`, the
 * streams still open. Timers are faked, so waits of many seconds pass at once.
 */
import type { CallListeners, CallService } from '@/calls/service';
import type { BookingCall, CallSignal } from '@/core/api/records';

import { createPeerCall } from './createPeerCall';

/**
 * Rings for the user by default: 'peer' calls 'me'. Tests swap the ids for a call in the other
 * direction.
 */
const aCall = (change: Partial<BookingCall> = {}): BookingCall => ({
  id: 'call',
  booking_id: 'booking',
  caller_id: 'peer',
  callee_id: 'me',
  status: 'ringing',
  video: false,
  ringing_at: null,
  created_at: '2026-05-04T10:00:00Z',
  ...change,
});

/** A connection that writes down what is put into it. */
class FakeConnection extends EventTarget {
  connectionState = 'new';
  remoteDescription: unknown = null;
  /**
   * Descriptions and candidates go into one list, so a test can see their order among each other.
   */
  applied: string[] = [];
  createDataChannel = () => Object.assign(new EventTarget(), { close: () => {} });
  addTrack = () => {};
  addTransceiver = () => ({ sender: { replaceTrack: async () => {} } });
  getTransceivers = () => [];
  createOffer = async () => ({ type: 'offer', sdp: 'mine' });
  createAnswer = async () => ({ type: 'answer', sdp: 'mine' });
  setLocalDescription = async () => {};
  setRemoteDescription = async (description: { sdp: string }) => {
    this.remoteDescription = description;
    this.applied.push(description.sdp);
  };
  addIceCandidate = async ({ candidate }: { candidate: string }) => {
    this.applied.push(candidate);
  };
  close = () => {};
  /**
   * The state is set before the event goes out, because a listener reads it from the connection.
   */
  become(state: string) {
    this.connectionState = state;
    this.dispatchEvent(new Event('connectionstatechange'));
  }
}

function aScreen({ ringing = null as BookingCall | null, canCall = true } = {}) {
  const told: string[] = [];
  const connection = new FakeConnection();
  // An object rather than a plain value, so that a test can change what `context` answers midway.
  const current = { call: ringing };
  /** What the phone has open. */
  const devices = new Set<object>();
  // Each opening makes a new stream and `release` removes that very one, so the size of `devices`
  // is the number of streams not yet given back.
  const open = async () => {
    const track = { stop: () => {} };
    const stream = {
      getTracks: () => [track],
      getAudioTracks: () => [track],
      getVideoTracks: () => [track],
    };
    devices.add(stream);
    return stream as never;
  };
  // Filled once the call is watched; until then `tellStatus` and `signal` do nothing.
  let listeners: CallListeners | undefined;
  // Only update, tell and sendSignal leave a trace in `told`. Starting a call does not, which is
  // why a refused start can be checked against an empty list.
  const service = {
    session: async () => ({ userId: 'me', accessToken: 'a', refreshToken: 'r' }),
    context: async () =>
      ({ call: current.call, can_call: canCall, role: 'customer', peer_name: 'Ali' }) as never,
    isPeerReachable: async () => true,
    start: async () => aCall({ caller_id: 'me', callee_id: 'peer' }),
    update: async (_id, action) => void told.push(action),
    tell: async (_id, action) => void told.push(action),
    status: async () => null,
    isRinging: async () => false,
    sendSignal: async (_id, kind) => void told.push(`send ${kind}`),
    signals: async () => [],
    watchCall: (_id, given) => {
      listeners = given;
      return () => {};
    },
    watchStatus: () => () => {},
    watchIncoming: (() => () => {}) as CallService['watchIncoming'],
    watchRings: () => () => {},
  } satisfies CallService;
  const media = {
    microphone: jest.fn(open),
    camera: jest.fn(open),
    connect: () => connection as never,
    streamOf: () => ({}) as never,
    release: (stream: object) => void devices.delete(stream),
    hear: () => () => {},
  };
  // Gets the same `service` object that the test holds, so a test can swap one of its methods
  // before the call uses it.
  const call = createPeerCall({
    bookingId: 'booking',
    service,
    media,
    readIceServers: async () => [],
    phone: {
      hold: async () => false,
      connected: () => {},
      muted: () => {},
      switchSpeaker: async () => false,
      release: () => {},
    },
  });
  return {
    call,
    service,
    media,
    devices,
    connection,
    told,
    current,
    phase: () => call.getState().phase,
    tellStatus: (status: BookingCall['status']) => listeners?.onChange(aCall({ status })),
    signal: (signal: Partial<CallSignal>) =>
      listeners?.onSignal({ call_id: 'call', sender_id: 'peer', ...signal } as CallSignal),
  };
}

/**
 * Lets chained promises move on by up to 60 steps. A wait built on setTimeout would hang here,
 * since the timers are faked.
 */
const turns = async () => {
  for (let turn = 0; turn < 60; turn++) await Promise.resolve();
};

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

// The last case is the user's own call, seen from a second device: the callee is somebody else, so
// it must not ring here.
it.each([
  ['a free line', {}, 'idle'],
  ['a booking not yet confirmed', { canCall: false }, 'notAllowed'],
  ['a call for the user', { ringing: aCall() }, 'incoming'],
  ['the user’s own call from elsewhere', { ringing: aCall({ callee_id: 'peer' }) }, 'idle'],
])('opens on %s', async (_what, given, phase) => {
  const screen = aScreen(given);
  screen.call.open({});
  await turns();
  expect(screen.phase()).toBe(phase);
});

it('stops ringing when the caller gives up', async () => {
  const screen = aScreen({ ringing: aCall() });
  screen.call.open({});
  await turns();
  expect(screen.told).toEqual(['ring']);
  // Cleared before the news is told, so that a context read after it finds a free line.
  screen.current.call = null;
  screen.tellStatus('missed');
  await turns();
  expect(screen.phase()).toBe('idle');
});

// The wanted call is named by its id, and 'CALL' matches 'call' whatever the case. Another id, or
// null, leaves it ringing.
it.each([
  ['any', 'connecting'],
  ['CALL', 'connecting'],
  ['another', 'incoming'],
  [null, 'incoming'],
])('asked to answer %s, it is %s', async (answer, phase) => {
  const screen = aScreen({ ringing: aCall() });
  screen.call.open({ answer });
  await turns();
  expect(screen.phase()).toBe(phase);
});

// Candidates 2 and 3 come before the offer and have to wait for it. Number 4 is the user's own and
// is dropped, the second offer with id 1 is ignored, and 5 follows directly: 'theirs', c2, c3, c5.
it('puts signals in order, each once', async () => {
  const screen = aScreen({ ringing: aCall() });
  screen.call.open({ answer: 'any' });
  await turns();
  const ice = (id: number) => ({ id, kind: 'ice', payload: { candidate: `c${id}`, sdpMid: '0' } });
  screen.signal(ice(2) as never);
  screen.signal(ice(3) as never);
  screen.signal({ ...ice(4), sender_id: 'me' } as never);
  screen.signal({ id: 1, kind: 'offer', payload: { sdp: 'theirs' } });
  screen.signal({ id: 1, kind: 'offer', payload: { sdp: 'theirs' } });
  screen.signal(ice(5) as never);
  await turns();
  expect(screen.connection.applied).toEqual(['theirs', 'c2', 'c3', 'c5']);
  expect(screen.told).toEqual(['ring', 'answer', 'send answer']);
});

it('tells the caller, though the user hangs up before the answer got through', async () => {
  const screen = aScreen({ ringing: aCall() });
  screen.call.open({ answer: 'any' });
  // Steps one promise at a time to stop at the very moment of connecting, before the answer has
  // gone out. The caller must then be told 'decline', never 'answer'.
  while (screen.phase() !== 'connecting') await Promise.resolve();
  screen.call.hangUp();
  await turns();
  expect(screen.told).toEqual(['ring', 'decline']);
  expect(screen.call.getState()).toMatchObject({ phase: 'ended', note: { text: 'declined' } });
  expect(screen.devices.size).toBe(0);
});

it('rings on with the reason when it can’t open the microphone', async () => {
  const screen = aScreen({ ringing: aCall() });
  // Fails only once, so the second try at answering gets its microphone.
  screen.media.microphone.mockRejectedValueOnce(new Error('Refused'));
  // Reports the same ringing call the moment it is watched; that repeat must not wipe the reason
  // off the screen.
  screen.service.watchIncoming = (_id, _userId, onCall) => {
    onCall(aCall());
    return () => {};
  };
  screen.call.open({ answer: 'any' });
  await turns();
  expect(screen.call.getState()).toMatchObject({ phase: 'incoming', note: { text: 'micDenied' } });
  screen.call.answer(false);
  await turns();
  expect(screen.told).toContain('answer');
});

/**
 * Checks the phase itself, so each test that uses it is sure to begin with a call that rings at
 * the other end.
 */
async function aPlacedCall() {
  const screen = aScreen();
  screen.call.open({ start: 'audio' });
  await turns();
  expect(screen.phase()).toBe('calling');
  return screen;
}

const outcome = ({ call }: ReturnType<typeof aScreen>) => call.getState().outcome;

// The 45 seconds end only a call nobody took. In the second call the connection stands without any
// news of an answer, so 65 seconds pass, count as talk, and bring no hangup.
it('hangs up when nobody answers, but not once they talk', async () => {
  const unheard = await aPlacedCall();
  jest.advanceTimersByTime(45_000);
  expect(outcome(unheard)).toEqual({ kind: 'missed', secs: 0 });
  expect(unheard.told).toContain('hangup');

  // The news of the answer got lost; the connection itself stands.
  const heard = await aPlacedCall();
  heard.connection.become('connected');
  jest.advanceTimersByTime(65_000);
  expect(heard.phase()).toBe('active');
  heard.tellStatus('ended');
  expect(outcome(heard)).toEqual({ kind: 'ended', secs: 65 });
  expect(heard.told).not.toContain('hangup');
});

it('does not ring for ever when the camera never opens', async () => {
  const { call, media, phase } = aScreen();
  const first = await media.camera();
  // The first request for a camera gets a stream, and later ones never settle.
  media.camera.mockResolvedValueOnce(first).mockReturnValue(new Promise(() => {}));
  call.open({ start: 'video' });
  await turns();
  expect(phase()).toBe('calling');
  // The async form lets promises run between the timers, which the plain one does not.
  await jest.advanceTimersByTimeAsync(45_000);
  expect(phase()).toBe('ended');
});

// Accepted by the other side but never connected: after 30 seconds it is an error, and the other
// side is told once, not twice.
it('gives up a connection that does not come about', async () => {
  const screen = await aPlacedCall();
  screen.tellStatus('active');
  expect(screen.phase()).toBe('connecting');
  jest.advanceTimersByTime(30_000);
  expect(screen.phase()).toBe('error');
  expect(screen.told.filter((line) => line === 'hangup')).toHaveLength(1);
});

// The code is found inside the message, so "CALL_BUSY: another" counts as busy, and a text without
// a code becomes 'failed'. As no call came about, there is nothing to hang up.
it.each([
  ['CALL_BUSY: another', 'ended', { text: 'busy' }],
  ['CALL_NOT_ALLOWED', 'error', { code: 'CALL_NOT_ALLOWED' }],
  ['no such host', 'error', { text: 'failed' }],
])('takes the refusal "%s"', async (message, phase, note) => {
  const screen = aScreen();
  screen.service.start = async () => {
    throw new Error(message);
  };
  screen.call.open({ start: 'audio' });
  await turns();
  expect(screen.call.getState()).toMatchObject({ phase, note });
  expect(screen.told).toEqual([]);
});

// Both sides call at once: the own start is refused while the other call already shows in the
// context. It is offered as incoming, and the microphone opened for the own call is given back.
it('offers the call of someone who has called at the same time', async () => {
  const screen = aScreen();
  screen.service.start = async () => {
    screen.current.call = aCall();
    throw new Error('CALL_BUSY');
  };
  screen.call.open({ start: 'audio' });
  await turns();
  expect(screen.phase()).toBe('incoming');
  expect(screen.devices.size).toBe(0);
});

// `current.call` still holds the declined call, so the refusal finds it ringing. It must not be
// offered a second time, or the user could never get away from it.
it('can be left after calling back somebody whose declined call still rings', async () => {
  const screen = aScreen({ ringing: aCall() });
  screen.call.open({});
  await turns();
  screen.call.decline();
  screen.service.start = async () => {
    throw new Error('CALL_BUSY');
  };
  screen.call.place(false);
  await turns();
  expect(screen.phase()).toBe('ended');
});

// Presses come in pairs without a pause, so the second meets a camera that is still opening. Two
// toggles leave it on, with one stream.
it('keeps at most one camera open, however often its buttons are pressed', async () => {
  const { call, devices, media } = await aPlacedCall();
  const isFilming = () => call.getState().isCameraOn;
  const microphone = devices.size;
  call.toggleCamera();
  call.toggleCamera();
  await turns();
  expect([isFilming(), devices.size - microphone]).toEqual([true, 1]);

  // Two quick flips count as one: the last camera asked for is still the back one.
  call.flipCamera();
  call.flipCamera();
  await turns();
  expect(media.camera).toHaveBeenLastCalledWith('environment');
  expect([isFilming(), devices.size - microphone]).toEqual([true, 1]);

  // Turned off during a flip, the camera that opens late must be released too.
  call.flipCamera();
  call.toggleCamera();
  await turns();
  expect([isFilming(), devices.size - microphone]).toEqual([false, 0]);

  call.toggleCamera();
  call.hangUp();
  await turns();
  // Zero and not one: the microphone, counted apart until now, goes as well.
  expect(devices.size).toBe(0);
});

// Leaving the screen says nothing to a caller who still rings, so the call can be taken elsewhere.
// Only a call the user placed is hung up.
it('leaves an unanswered call alone, and hangs up its own', async () => {
  const incoming = aScreen({ ringing: aCall() });
  incoming.call.open({});
  await turns();
  incoming.call.leave();
  expect(incoming.told).toEqual(['ring']);

  const answering = aScreen({ ringing: aCall() });
  // A microphone that never opens holds the call at 'connecting' before any answer is sent, so
  // leaving then counts as not having answered.
  answering.media.microphone.mockReturnValue(new Promise(() => {}));
  answering.call.open({ answer: 'any' });
  await turns();
  expect(answering.phase()).toBe('connecting');
  answering.call.leave();
  expect(answering.told).toEqual(['ring']);

  const placed = await aPlacedCall();
  placed.call.leave();
  await turns();
  expect(placed.told).toContain('hangup');
});
