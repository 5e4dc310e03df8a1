import { api } from '@/core/api/backend';
import type { ProBookingView } from '@/core/api/records';
import { ApiError } from '@/core/domain/errors';

import { answerMove, answerRequest, takeUrgent } from './answers';

const outcome = (answer: Promise<unknown>): Promise<string> =>
  answer.then(
    () => 'done',
    ({ code }: { code: string }) => code,
  );

afterEach(() => jest.restoreAllMocks());

it.each([
  [true, 'accepted', 'done'],
  [true, 'expired', 'INVALID_TRANSITION'], // Too late: the backend says so without an error.
  [false, 'rejected', 'done'],
  [false, 'expired', 'INVALID_TRANSITION'],
] as const)('an answer of %s that leaves the request %s: %s', async (accept, status, expected) => {
  jest.spyOn(api.pro, 'respond').mockResolvedValue({ status } as ProBookingView);
  expect(await outcome(answerRequest('b1', accept))).toBe(expected);
});

const asked = '2026-05-06T09:00:00Z';
it.each([
  [true, '2026-05-06T09:00:00+00:00', 'done'],
  [true, '2026-05-05T09:00:00Z', 'INVALID_TRANSITION'], // The asked time had passed.
  [false, '2026-05-05T09:00:00Z', 'done'],
] as const)(
  'a move answered %s that leaves the start at %s: %s',
  async (accept, start, expected) => {
    const booking = { scheduled_start: start } as ProBookingView;
    jest.spyOn(api.pro, 'answerReschedule').mockResolvedValue(booking);
    expect(await outcome(answerMove({ id: 'b1', requested_start: asked }, accept))).toBe(expected);
  },
);

it.each([
  ['done', 'accepted', 'done'],
  ['not done', 'pending', 'NETWORK'],
] as const)('an answer that was lost after the work was %s', async (_what, status, expected) => {
  jest.spyOn(api.pro, 'respond').mockRejectedValue(new ApiError('NETWORK'));
  jest.spyOn(api.pro, 'listBookings').mockResolvedValue([{ id: 'b1', status } as ProBookingView]);
  expect(await outcome(answerRequest('b1', true))).toBe(expected);
});

it.each([
  ['got', [{ id: 'old' }, { id: 'new' }], 'done'],
  ['lost to another', [{ id: 'old' }], 'URGENT_ALREADY_TAKEN'],
])('an urgent job that was %s, as the bookings tell', async (_what, ids, expected) => {
  const bookings = ids.map(({ id }) => ({ id, service_id: 's', status: 'accepted' }));
  jest
    .spyOn(api.pro, 'acceptUrgentRequest')
    .mockRejectedValue(new ApiError('URGENT_ALREADY_TAKEN'));
  jest.spyOn(api.pro, 'listBookings').mockResolvedValue(bookings as ProBookingView[]);
  expect(await outcome(takeUrgent({ id: 'u', service_id: 's' }, [{ id: 'old' }]))).toBe(expected);
});
