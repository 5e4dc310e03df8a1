import type { ImageSourcePropType } from 'react-native';

import badgeAr from '@/assets/wallet/badge-ar.png';
import badgeEn from '@/assets/wallet/badge-en.png';
import badgeEs from '@/assets/wallet/badge-es.png';
import badgeFr from '@/assets/wallet/badge-fr.png';
import type { ClientCard } from '@/core/api/records';

type BadgeLang = 'fr' | 'ar' | 'en' | 'es';

export const WALLET_BADGE_HEIGHT = 44;

/** What the wallet's maker wants to stay empty around the badge. */
export const walletBadgeClearSpace = (height = WALLET_BADGE_HEIGHT): number =>
  Math.ceil(height * 0.1);

const badges: Record<BadgeLang, { picture: ImageSourcePropType; width: number; height: number }> = {
  fr: { picture: badgeFr, width: 113.408, height: 35.291 },
  ar: { picture: badgeAr, width: 110.419, height: 34.767 },
  en: { picture: badgeEn, width: 110.739, height: 35.016 },
  es: { picture: badgeEs, width: 132.525, height: 35.211 },
};

export const walletBadgeLang = (locale: string): BadgeLang =>
  locale === 'fr' || locale === 'ar' || locale === 'es' ? locale : 'en';

export function walletBadge(locale: string) {
  const { picture, width, height } = badges[walletBadgeLang(locale)];
  return { picture, width: Math.round((width / height) * WALLET_BADGE_HEIGHT * 100) / 100 };
}

export const walletButtonVisible = (platform: string, card: Pick<ClientCard, 'wallet_available'>) =>
  platform === 'ios' && card.wallet_available === true;

/** The code at the start of a failure's message, such as "NOT_FOUND". */
export const walletErrorCode = (error: unknown): string | null =>
  /^[A-Z_]+/.exec((error instanceof Error ? error.message : '').trim())?.[0] ?? null;
