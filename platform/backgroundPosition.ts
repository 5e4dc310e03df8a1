import {
  Accuracy,
  ActivityType,
  getCurrentPositionAsync,
  hasServicesEnabledAsync,
  hasStartedLocationUpdatesAsync,
  startLocationUpdatesAsync,
  stopLocationUpdatesAsync,
  type LocationObject,
} from 'expo-location';
import { defineTask } from 'expo-task-manager';

import type { BackgroundPosition, TimedPosition } from './types';

/** Phones remember it across updates of the app: never rename it. */
const TASK = 'kavo-trip-location';

const timed = ({ coords, timestamp }: LocationObject): TimedPosition => ({
  latitude: coords.latitude,
  longitude: coords.longitude,
  accuracy: coords.accuracy,
  timestamp,
});

export const backgroundPosition: BackgroundPosition = {
  isSupported: true,
  define: (follow) =>
    defineTask<{ locations?: LocationObject[] }>(TASK, async ({ data, error }) => {
      // After a while without a signal the phone hands over several at once.
      const newest = error ? undefined : data.locations?.at(-1);
      if (newest) await follow(timed(newest));
    }),
  isSwitchedOn: hasServicesEnabledAsync,
  current: async () => timed(await getCurrentPositionAsync({ accuracy: Accuracy.High })),
  start: ({ title, body }) =>
    startLocationUpdatesAsync(TASK, {
      accuracy: Accuracy.High,
      timeInterval: 10_000,
      distanceInterval: 30,
      activityType: ActivityType.AutomotiveNavigation,
      pausesUpdatesAutomatically: false,
      showsBackgroundLocationIndicator: true,
      // With it Android asks for no permission beyond "while in use".
      foregroundService: { notificationTitle: title, notificationBody: body },
    }),
  stop: async () => {
    // Android fails to stop what was not started.
    if (await hasStartedLocationUpdatesAsync(TASK)) await stopLocationUpdatesAsync(TASK);
  },
};
