/** Pure, and free of screens: the library's entry re-exports it. */

/** The first segments of routes that only a signed-in user can open; "booking" has its own rule. */
export const ACCOUNT_ONLY_ROUTES: readonly string[] = [
  'account',
  'addresses',
  'call',
  'client-record',
  'cartes-client',
  'pro',
  'trip',
];

export function routeNeedsAccount(segments: readonly string[]): boolean {
  const [first, second] = segments;
  // A guest composes a booking first, and signs in to send it.
  if (first === 'booking') return second !== 'new';
  return first !== undefined && ACCOUNT_ONLY_ROUTES.includes(first);
}

export type RouteParams = Readonly<Record<string, string | readonly string[] | undefined>>;

function decoded(piece: string): string {
  try {
    return decodeURIComponent(piece);
  } catch {
    return piece;
  }
}

/** The path to come back to after sign-in, with its query; null for what leads to sign-in itself. */
export function returnHref(pathname: string, params: RouteParams): string | null {
  if (!pathname.startsWith('/') || pathname.startsWith('/sign-')) return null;
  if (pathname === '/forgot-password' || pathname === '/welcome') return null;

  // The router also lists the path's own parameters, which the path already says.
  const patternNames = new Set([...pathname.matchAll(/\[([^[\]]+)\]/g)].map(([, name]) => name));
  const pathValues = new Set(pathname.split('/').map(decoded));

  const pairs = Object.entries(params).flatMap(([name, value]) => {
    if (value === undefined || patternNames.has(name)) return [];
    if (typeof value === 'string' && pathValues.has(value)) return [];
    return [value].flat().map((one) => `${encodeURIComponent(name)}=${encodeURIComponent(one)}`);
  });
  return pairs.length > 0 ? `${pathname}?${pairs.join('&')}` : pathname;
}
