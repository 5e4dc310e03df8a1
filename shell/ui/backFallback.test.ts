import { backFallbackFor } from './backFallback';

it.each([
  ['/pro-espace/qr-arrivee', '/pro', '/pro'],
  ['/trip/7', '/pro', '/pro'],
  ['/settings', '/compte', '/pro'],
  ['/addresses/edit', '/compte', '/compte'],
  ['/call/5', '/(tabs)', '/pro'],
  ['/booking/new', '/bookings', '/bookings'],
  ['/bookings', '/(tabs)', '/(tabs)'],
  ['/pro-espace-x', '/(tabs)', '/(tabs)'],
  ['/helpdesk', '/(tabs)', '/(tabs)'],
])('back from %s: %s for a client, %s for a professional', (path, client, pro) => {
  expect([backFallbackFor(path, 'client'), backFallbackFor(path, 'pro')]).toEqual([client, pro]);
});
