import { api } from '@/core/api/backend';
import type { ProBookingView } from '@/core/api/records';

import { answerMove } from './answerMove';

const outcome = (answer: Promise<unknown>): Promise<string> =>
  answer.then(
    () => 'done',
    ({ code }: { code: string }) => code,
  );

afterEach(() => jest.restoreAllMocks());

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
