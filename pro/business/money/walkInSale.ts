import type { SaleInput, SaleMethod } from '@/core/api/records';
import { zonedHm, zonedToUtc } from '@/core/domain/brandTime';
import { cutText } from '@/core/domain/cutText';
import { dhInputToCents, looksLikePhone, validEarlierTime } from '@/pro/kit';

export const SALE_METHODS = ['cash', 'card', 'transfer', 'other'] as const satisfies SaleMethod[];
export const MAX_LABEL_LENGTH = 80;

/** The form of a client without an appointment, as it was typed. */
export interface WalkIn {
  /** Null for none; undefined while the first one on the list stands. */
  serviceId?: string | null;
  amount: string;
  method: SaleMethod;
  label: string;
  /** "HH:MM" of today; empty for now. */
  time: string;
  memberId: string | null;
  isReward: boolean;
}

export const EMPTY_WALK_IN: WalkIn = {
  amount: '',
  method: 'cash',
  label: '',
  time: '',
  memberId: null,
  isReward: false,
};

type Problem = 'badAmount' | 'noPhone' | 'badTime';

/** The sale to record, or the first thing that is wrong with it. */
export function walkInSale(
  { amount, method, label, time, memberId, isReward }: WalkIn,
  serviceId: string | null,
  today: string,
  now: number,
): SaleInput | Problem {
  const typed = dhInputToCents(amount);
  // Without an amount the price of the service counts; a reward without one is a free service.
  const amountCents = typed === null && isReward ? 0 : typed;
  // Written so that NaN is refused too.
  if (amountCents !== null && !(amountCents >= (isReward ? 0 : 1))) return 'badAmount';
  if (looksLikePhone(label)) return 'noPhone';
  if (time !== '' && !validEarlierTime(time, zonedHm(now))) return 'badTime';
  return {
    amountCents,
    method,
    serviceId,
    teamMemberId: memberId,
    label: cutText(label.trim(), MAX_LABEL_LENGTH),
    soldAt: time === '' ? null : new Date(zonedToUtc(today, time)).toISOString(),
    loyalty: isReward,
  };
}
