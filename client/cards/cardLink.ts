import { CARD_CODE } from '@/core/domain/salonConstants';
import { readSalonLink, type LinkParameter, type SalonLink } from '@/core/domain/salonLink';

export interface CardLinkParams {
  c?: LinkParameter;
  slug?: LinkParameter;
  token?: LinkParameter;
}

/** What leads to a card: a salon's own link, or the code of one card. */
export type CardLink = { wallet: SalonLink } | { code: string };

export function readCardLink({ c, slug, token }: CardLinkParams): CardLink | null {
  const wallet = readSalonLink({ slug, token });
  if (wallet) return { wallet };
  const code = typeof c === 'string' ? c.toLowerCase() : '';
  return CARD_CODE.test(code) ? { code } : null;
}
