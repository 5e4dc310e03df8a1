import { zonedHm } from '@/core/domain/brandTime';
import { HOUR_MS } from '@/core/domain/instants';
import { generateSlots } from '@/core/domain/slots';
import { seatIsFree } from '@/core/domain/team';
import type { Benchmark } from '@/tests/bench';

const morning = Date.parse('2025-06-02T08:00:00Z');

const busy = Array.from({ length: 20 }, (_, i) => ({
  start: new Date(morning + (i * HOUR_MS) / 2).toISOString(),
  end: new Date(morning + (i * HOUR_MS) / 2 + HOUR_MS / 4).toISOString(),
}));

const crowd = Array.from({ length: 200 }, (_, i) => ({
  start: morning + (i % 20) * HOUR_MS,
  end: morning + ((i % 20) + 1) * HOUR_MS,
  member: null,
  wide: false,
}));

export const benchmarks: Benchmark[] = [
  {
    name: 'free slots of a day with 20 busy ranges',
    limitMs: 0.1,
    run: () =>
      generateSlots({
        day: '2025-06-02',
        windows: [{ weekday: 1, start_time: '08:00', end_time: '22:00' }],
        exceptions: [],
        durationMinutes: 60,
        stepMinutes: 30,
        busy,
        now: morning - 24 * HOUR_MS,
        minLeadHours: 0,
        maxAdvanceDays: 30,
      }),
  },
  {
    name: 'clock times of 100 messages',
    limitMs: 1,
    run: () => {
      for (let i = 0; i < 100; i++) zonedHm(morning + i * HOUR_MS);
    },
  },
  {
    name: 'a seat among 200 bookings',
    limitMs: 0.1,
    run: () => seatIsFree(crowd, morning, morning + 2 * HOUR_MS, 12),
  },
];
