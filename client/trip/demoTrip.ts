import { distanceM } from '@/core/domain/geometry';
import type { GeoPoint } from '@/core/domain/types';

import type { TripView } from './TripView';

export const DEMO_SCENARIOS = ['live', 'delayed', 'lost', 'arrived'] as const;
export type DemoScenario = (typeof DEMO_SCENARIOS)[number];

/** How old the latest position is. */
const AGE_S: Record<DemoScenario, number> = { live: 15, delayed: 120, lost: 420, arrived: 30 };
const FIX_INTERVAL_S = 45;
/** 20 km/h, through the town. */
const SPEED_M_S = 20 / 3.6;

const planned: readonly GeoPoint[] = (
  [
    [31.6295, -7.996],
    [31.631, -7.9995],
    [31.6322, -8.003],
    [31.6333, -8.0062],
    [31.6345, -8.009],
    [31.6352, -8.0108],
    [31.6365, -8.0125],
  ] as const
).map(([latitude, longitude]) => ({ latitude, longitude }));

/** Phones are never quite where they say. */
const strays = [
  { latitude: -0.0001, longitude: 0.00008 },
  { latitude: 0.00012, longitude: -0.0001 },
];
const travelled = planned.slice(0, 4).map((point, index) => ({
  latitude: point.latitude + (strays[index % 2]?.latitude ?? 0),
  longitude: point.longitude + (strays[index % 2]?.longitude ?? 0),
}));
const toTravel = [...travelled.slice(-1), ...planned.slice(4)];
const metresLeft = toTravel
  .slice(1)
  .reduce((sum, point, index) => sum + distanceM(toTravel[index] ?? point, point), 0);

/** An invented trip, to show what a real one looks like. */
export function demoTrip(scenario: DemoScenario, now: number): TripView {
  const latest = now - AGE_S[scenario] * 1000;
  const fixes = travelled.map((point, index) => ({
    ...point,
    accuracy_m: 18,
    recorded_at: new Date(
      latest - (travelled.length - 1 - index) * FIX_INTERVAL_S * 1000,
    ).toISOString(),
  }));
  return {
    step: scenario === 'arrived' ? 'arrived' : 'en_route',
    isStopped: false,
    fixes,
    destination: planned.at(-1) ?? null,
    planned,
    routeSeconds: metresLeft / SPEED_M_S,
    routeComputedAt: latest,
    professional: null,
  };
}
