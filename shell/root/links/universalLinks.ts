import { ARRIVAL_TOKEN, SALON_SLUG } from '@/core/domain/salonConstants';
import { settings } from '@/core/domain/settings';

const hostOf = (address: string) => address.replace(/^https?:\/\//i, '').replace(/[:/].*$/, '');

/** The web addresses that a phone opens in the app: these hosts, prefixes and exact paths. */
export const LINK_HOSTS: readonly string[] = [settings.siteHost, hostOf(settings.proSiteUrl)];
export const LINK_PREFIXES: readonly string[] = ['/r/', '/reserver/'];
export const LINK_EXACT: readonly string[] = ['/rejoindre', '/mes-rendez-vous', '/pro', '/app'];

export type LinkTarget =
  | { kind: 'path'; path: string }
  | { kind: 'arrival' | 'wallet'; slug: string; token: string }
  | { kind: 'professional'; slug: string };

/** What a link of our web site, or a bare path, opens in the app; null for anything else. */
export function mapUniversalLink(link: string): LinkTarget | null {
  const url = readAddress(link);
  if (!url || !/^https?:$/.test(url.protocol) || !LINK_HOSTS.includes(url.hostname)) return null;

  const [first, second, ...rest] = url.pathname.split('/').filter(Boolean);
  if ((first === 'r' || first === 'reserver') && rest.length === 0) {
    return second !== undefined && SALON_SLUG.test(second)
      ? salonLink(second, url.searchParams)
      : null;
  }
  if (second !== undefined) return null;
  switch (first) {
    case 'rejoindre':
      return { kind: 'path', path: invitationPath(url.searchParams.get('code') ?? '') };
    case 'mes-rendez-vous':
      return { kind: 'path', path: '/(tabs)/bookings' };
    case 'pro':
      return { kind: 'path', path: '/pro' };
    case 'app':
      return { kind: 'path', path: '/menu' };
    default:
      return null;
  }
}

function readAddress(link: string): URL | null {
  try {
    return new URL(link, settings.siteUrl);
  } catch {
    return null;
  }
}

function salonLink(slug: string, query: URLSearchParams): LinkTarget {
  for (const [name, kind] of [
    ['arrivee', 'arrival'],
    ['wallet', 'wallet'],
  ] as const) {
    const token = query.get(name) ?? '';
    if (ARRIVAL_TOKEN.test(token)) return { kind, slug, token };
  }
  return { kind: 'professional', slug };
}

function invitationPath(typed: string): string {
  const code = typed.toUpperCase().replace(/[^A-Z0-9]/g, '');
  return code.length === 12 ? `/salon?code=${code}` : '/salon';
}

const withSalon = (path: string, slug: string, token: string) =>
  `${path}?slug=${encodeURIComponent(slug)}&token=${encodeURIComponent(token)}`;

export const arrivalHref = (slug: string, token: string): string =>
  withSalon('/arrivee', slug, token);

export const walletCardHref = (slug: string, token: string): string =>
  withSalon('/carte', slug, token);
