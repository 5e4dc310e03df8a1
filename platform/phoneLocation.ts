import {
  Accuracy,
  getCurrentPositionAsync,
  getForegroundPermissionsAsync,
  getLastKnownPositionAsync,
  requestForegroundPermissionsAsync,
  reverseGeocodeAsync,
  type LocationObject,
} from 'expo-location';

import type { PhoneLocation, PhonePosition } from './types';

const positionOf = ({ coords }: LocationObject): PhonePosition => ({
  latitude: coords.latitude,
  longitude: coords.longitude,
  accuracy_m: coords.accuracy,
});

export const phoneLocation: PhoneLocation = {
  isAllowed: async () => (await getForegroundPermissionsAsync()).granted,
  allow: async () => (await requestForegroundPermissionsAsync()).granted,
  lastKnown: async (maxAgeMs) => {
    const position = await getLastKnownPositionAsync({ maxAge: maxAgeMs });
    return position && positionOf(position);
  },
  current: async (accuracy) =>
    positionOf(
      await getCurrentPositionAsync({
        accuracy: accuracy === 'high' ? Accuracy.High : Accuracy.Balanced,
      }),
    ),
  readAddress: async ({ latitude, longitude }) =>
    (await reverseGeocodeAsync({ latitude, longitude }))[0] ?? null,
};
