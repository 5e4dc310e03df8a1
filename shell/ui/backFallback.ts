/** Pure, and free of screens: the library's entry re-exports it. */

export type Space = 'client' | 'pro';

const always = ['/pro-espace', '/pro-gallery', '/trip'];
const inProSpace = ['/settings', '/account', '/privacy', '/help', '/call'];
const ofAccount = ['/settings', '/account', '/privacy', '/help', '/addresses'];

const isUnder = (path: string, prefixes: readonly string[]): boolean =>
  prefixes.some((prefix) => path === prefix || path.startsWith(`${prefix}/`));

/** Where "back" leads from a screen that opened with nothing beneath it. */
export function backFallbackFor(path: string, space: Space): string {
  if (isUnder(path, always)) return '/pro';
  if (space === 'pro' && isUnder(path, inProSpace)) return '/pro';
  if (isUnder(path, ofAccount)) return '/compte';
  if (path.startsWith('/booking/')) return '/bookings';
  return '/(tabs)';
}
