import { api } from '@/core/api/backend';
import { withinTime } from '@/core/api/withinTime';
import { arrivalHref, mapUniversalLink, walletCardHref } from './universalLinks';

/** On a cold start nothing shows before the link is resolved. */
const LOOKUP_LIMIT_MS = 5000;

/** The route for a link of our web site; null when it is none. */
export async function routeOfWebLink(link: string): Promise<string | null> {
  const target = mapUniversalLink(link);
  switch (target?.kind) {
    case undefined:
      return null;
    case 'path':
      return target.path;
    case 'arrival':
      return arrivalHref(target.slug, target.token);
    case 'wallet':
      return walletCardHref(target.slug, target.token);
    case 'professional': {
      const id = await professionalIdOf(target.slug);
      return id ? `/professional/${id}` : '/(tabs)';
    }
  }
}

export async function professionalIdOf(slug: string): Promise<string | null> {
  const lookup = api.getProfessionalBySlug(slug);
  const found = await withinTime(lookup, LOOKUP_LIMIT_MS).catch(() => null);
  return found?.professional.id ?? null;
}
