import type { PhoneLocation, PhonePosition } from './types';

// Not through expo-location: its browser half accepts a position of any age, and fails where a
// browser cannot tell the permission.

const positionFrom = (options: PositionOptions): Promise<PhonePosition> =>
  new Promise((resolve, reject) => {
    navigator.geolocation.getCurrentPosition(
      ({ coords }) =>
        resolve({
          latitude: coords.latitude,
          longitude: coords.longitude,
          accuracy_m: coords.accuracy,
        }),
      reject,
      options,
    );
  });

const isRefusal = (error: unknown): boolean =>
  (error as GeolocationPositionError | null)?.code === 1;

async function permission(): Promise<PermissionState> {
  try {
    return (await navigator.permissions.query({ name: 'geolocation' })).state;
  } catch {
    return 'prompt';
  }
}

export const phoneLocation: PhoneLocation = {
  isAllowed: async () => (await permission()) === 'granted',
  allow: async () => {
    const state = await permission();
    if (state !== 'prompt') return state === 'granted';
    try {
      // A browser asks its user only when a position is wanted. The time limit starts after the answer.
      await positionFrom({ maximumAge: Infinity, timeout: 15_000 });
      return true;
    } catch (error) {
      if (isRefusal(error)) return false;
      throw error;
    }
  },
  lastKnown: async (maxAgeMs) =>
    positionFrom({ maximumAge: maxAgeMs, timeout: 0 }).catch(() => null),
  current: (accuracy) =>
    positionFrom({ enableHighAccuracy: accuracy === 'high', maximumAge: 10_000 }),
  // Browsers have no geocoder.
  readAddress: async () => null,
};
