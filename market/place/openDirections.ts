import { Linking } from 'react-native';

import { directionsLinks } from '@/core/domain/places';
import type { GeoPoint } from '@/core/domain/types';

/** In a map app. A phone that has none shows nothing, and the address stays to be read. */
export const openDirections = ({ latitude, longitude }: GeoPoint): void =>
  void Linking.openURL(directionsLinks(latitude, longitude).google).catch(() => {});
