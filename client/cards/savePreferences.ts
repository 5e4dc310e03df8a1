import { api } from '@/core/api/backend';
import { overLatest } from '@/core/api/repeats/overLatest';
import type { ClientCard } from '@/core/api/records';

import type { Birthday } from './birthday';

export interface CardPreferences {
  /** Whether the salon may send its offers. */
  marketing?: boolean;
  birthday?: Birthday;
}

/** Stores what was chosen here. The rest may have been chosen anew on another phone, or a moment ago. */
export const savePreferences = (card: ClientCard, { marketing, birthday }: CardPreferences) =>
  overLatest('cards', api.salon.myCards, (cards) => {
    const latest = cards.find(({ id }) => id === card.id) ?? card;
    const { month, day } = birthday ?? { month: latest.birthday_month, day: latest.birthday_day };
    const isWanted = marketing ?? latest.marketing === true;
    return api.salon.preferences(card.id, isWanted, month ?? null, day ?? null);
  });
