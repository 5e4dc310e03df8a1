/*
 * Checks the path of a call from the push that announces it to the screen that answers it, along
 * with the signals, photos and presence shown around a call or chat. The push cases build on one
 * valid payload, in which each test changes only the field that it is about. Times are passed in,
 * so that results do not depend on the clock of the machine.
 */
import { readCamMessage, readIce, sdpPayload } from './callSignals';
import { fitWithin } from './chatPhoto';
import { incomingCallRoute, parseIncomingCallPush, ringSecondsLeft } from './incomingCall';
import { peerPresence } from './peerPresence';

const id = '0B9C1F6E-1111-4222-8333-444455556666';
const aPush = (fields: object = {}) => ({
  type: 'call_incoming',
  call_id: id,
  booking_id: id,
  ...fields,
});

it('reads a call in up to three wrappings', () => {
  const thrice = JSON.stringify({ kavo: JSON.stringify(aPush()) });
  // Text, then `kavo`, then text again: three layers, the most that are opened. The `data` around
  // it below makes a fourth.
  expect(parseIncomingCallPush(thrice)?.callId).toBe(id.toLowerCase());
  expect(parseIncomingCallPush({ data: thrice })).toBeNull();
  expect(parseIncomingCallPush({ data: aPush() })).not.toBeNull();
  // Its own members count, whatever else it carries.
  expect(parseIncomingCallPush(aPush({ data: {} }))).not.toBeNull();
  expect(parseIncomingCallPush({ data: aPush({ dataString: null }) })).not.toBeNull();
});

it.each([null, 5, 'text', {}, aPush({ type: 'message' }), aPush({ call_id: id.slice(0, 30) })])(
  'takes %o for no call',
  (payload) => {
    expect(parseIncomingCallPush(payload)).toBeNull();
  },
);

it('fills in what a call lacks', () => {
  expect(parseIncomingCallPush(aPush({ caller_name: '  ', video: 'false' }))).toMatchObject({
    callerName: 'Kavo',
    createdAt: '1970-01-01T00:00:00.000Z',
    video: false,
  });
});

it('rings for 45 seconds', () => {
  const left = (age: number) => ringSecondsLeft(new Date(0).toISOString(), age);
  // A sender's clock 9 seconds ahead would give 54, which is capped at 45; 44.2 seconds of age
  // leave 0.8, rounded up to 1.
  expect([left(-9000), left(500), left(44_200), left(45_000)]).toEqual([45, 45, 1, 0]);
  expect(ringSecondsLeft('unknown')).toBe(0);
});

it('opens the call screen of the booking', () => {
  const push = { bookingId: 'b', callId: 'c' };
  expect(incomingCallRoute(push, true).params).toEqual({ id: 'b', call: 'c', answer: '1' });
  expect(incomingCallRoute(push, false).params).toEqual({ id: 'b', call: 'c' });
});

it('drops signals that it cannot read and refuses to send them', () => {
  expect(readIce({ candidate: '', sdpMLineIndex: 0 })).toEqual({
    candidate: '',
    sdpMid: null,
    sdpMLineIndex: 0,
  });
  // Without `sdpMid` and `sdpMLineIndex`, nothing tells which media section the candidate belongs
  // to.
  expect(readIce({ candidate: '' })).toBeNull();
  expect(['null', '[]', '{"cam":"yes"}', 'cam', '{"cam":true}'].map(readCamMessage)).toEqual([
    null,
    null,
    null,
    null,
    true,
  ]);
  expect(() => sdpPayload({ type: 'offer', sdp: '' })).toThrow('VALIDATION');
});

it('shrinks photos by their longer side', () => {
  // Only the longer side is given; null means that the photo already fits.
  expect(fitWithin(4000, 3000)).toEqual({ width: 1600 });
  expect(fitWithin(3000, 4000)).toEqual({ height: 1600 });
  expect(fitWithin(1600, 1200)).toBeNull();
});

it.each([
  ['2025-06-02T11:58:30Z', 'online'],
  ['2025-06-02T11:57:55Z', 'minutes'],
  ['2025-06-01T23:30:00Z', 'today'], // Half past midnight on the brand clock.
  ['2025-06-01T22:30:00Z', 'yesterday'],
  ['2025-05-31T22:30:00Z', 'date'],
  ['unknown', undefined],
])('someone last seen at %s: %s', (seen, kind) => {
  expect(peerPresence(seen, '2025-06-02T12:00:00Z')?.kind).toBe(kind);
});
