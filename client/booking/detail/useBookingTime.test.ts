import { act, renderHook } from '@testing-library/react-native';

import type { Booking } from '@/core/api/records';
import { DEFAULT_RULES } from '@/core/domain/bookingRules';
import { MINUTE_MS } from '@/core/domain/instants';

import { useBookingTime } from './useBookingTime';

const NOW = new Date('2026-05-04T09:30:00Z');
const bundle = {
  booking: {
    status: 'pending',
    expires_at: '2026-05-04T10:00:00Z',
    scheduled_start: '2026-05-05T09:00:00Z',
    scheduled_end: '2026-05-05T10:00:00Z',
  } as Booking,
  history: [],
  review: null,
  professional: null,
  dispute: null,
};

afterEach(() => jest.useRealTimers());

it('draws a booking again when its time is over, not before, and not while it is hidden', async () => {
  jest.useFakeTimers({ now: NOW });
  let renders = 0;
  const { rerender } = await renderHook(
    ({ isVisible }: { isVisible: boolean }) => {
      renders++;
      return useBookingTime(bundle, DEFAULT_RULES, isVisible);
    },
    { initialProps: { isVisible: true } },
  );
  const wait = (minutes: number) => act(() => jest.advanceTimersByTimeAsync(minutes * MINUTE_MS));
  await wait(29);
  expect(renders).toBe(1);
  await rerender({ isVisible: false });
  await wait(10);
  expect(renders).toBe(2);
  await rerender({ isVisible: true });
  await wait(60);
  expect(renders).toBe(4);
});
