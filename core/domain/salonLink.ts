import { ARRIVAL_TOKEN, SALON_SLUG } from './salonConstants';

/** As a router reads it: one that is given twice comes as a list. */
export type LinkParameter = string | readonly string[] | undefined;

/** Leads to one salon's check-in, or to its loyalty card. */
export interface SalonLink {
  slug: string;
  token: string;
}

export const matching = (given: LinkParameter, pattern: RegExp): string | null =>
  typeof given === 'string' && pattern.test(given) ? given : null;

export const readSlug = (given: LinkParameter): string | null => matching(given, SALON_SLUG);

/** Capital digits make the token another one. */
export function readSalonLink(given: { [Name in keyof SalonLink]?: LinkParameter }) {
  const slug = readSlug(given.slug);
  const token = matching(given.token, ARRIVAL_TOKEN);
  return slug && token ? { slug, token } : null;
}
