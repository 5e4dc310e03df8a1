import type { TripState } from '@/core/api/records';
import { formatTime } from '@/core/i18n/formatting';

import { DEMO_SCENARIOS, demoTrip } from './demoTrip';
import { tripProgress, tripViewOf } from './TripView';

// 11:00 in Marrakech.
const NOW = Date.parse('2026-05-04T10:00:00Z');
const ago = (seconds: number) => new Date(NOW - seconds * 1000).toISOString();

const aTrip = (changes: Partial<TripState>): TripState => ({
  role: 'customer',
  stage: 'en_route',
  booking_status: 'accepted',
  service_name: 'Débouchage',
  scheduled_start: ago(-3600),
  professional_name: 'Dépannage des Remparts',
  positions: [{ latitude: 31.63, longitude: -8, accuracy_m: 10, recorded_at: ago(60) }],
  destination: { latitude: 31.64, longitude: -8 },
  route: { points: [[-8, 31.63]], duration_s: 600, distance_m: 1100, computed_at: ago(0) },
  ...changes,
});

it.each([
  [{ booking_status: 'in_progress' }, 'started', false],
  [{ booking_status: 'disputed' }, 'completed', false],
  [{ booking_status: 'expired' }, 'cancelled', false],
  [{ stage: 'stopped' }, 'confirmed', true],
  [{ stage: 'stopped', booking_status: 'completed' }, 'completed', false],
  // Neither was ever confirmed.
  [{ stage: null, booking_status: 'pending' }, 'pending', false],
  [{ stage: null, booking_status: 'unconfirmed' }, 'unconfirmed', false],
] as const)('reads %j as %s', (changes, step, isStopped) => {
  expect(tripViewOf(aTrip(changes), NOW)).toMatchObject({ step, isStopped });
});

it('promises a time and a distance only for a position of the last minute', () => {
  const view = tripViewOf(aTrip({}), NOW);
  expect(view.planned).toEqual([{ latitude: 31.63, longitude: -8 }]);
  const { arrival, distanceLeft } = tripProgress(view, NOW);
  expect([formatTime(arrival?.from ?? 0), formatTime(arrival?.to ?? 0)]).toEqual([
    '11:09',
    '11:16',
  ]);
  expect(distanceLeft).toBeCloseTo(1112, 0);
  expect(tripProgress(view, NOW + 1)).toMatchObject({
    freshness: 'delayed',
    arrival: null,
    distanceLeft: null,
  });
  expect(tripProgress(tripViewOf(aTrip({ stage: 'arrived' }), NOW), NOW).freshness).toBe('none');
});

it('shows each state of a trip in the demo', () => {
  expect(DEMO_SCENARIOS.map((one) => tripProgress(demoTrip(one, NOW), NOW).freshness)).toEqual([
    'live',
    'delayed',
    'lost',
    'none',
  ]);
});
