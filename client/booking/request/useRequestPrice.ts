import { useQuery } from '@tanstack/react-query';

import { useRules, useSettings } from '@/market/settings/useSettings';
import type { Quote } from '@/core/api/records';
import type { Service } from '@/core/domain/types';

import { priceOffer, totalOf, type PriceOffer } from './priceOffer';
import { requestQueries } from './requestQueries';
import type { RequestDraft } from './useRequestDraft';

export interface RequestPrice {
  /** Null while it is read, and when it can't be. */
  quote: Quote | null;
  isReading: boolean;
  /** Why there is no quote. */
  error: unknown;
  readAgain: () => void;
  ownPrice: PriceOffer | null;
  totalCents: number | null;
}

interface PricedWork {
  offerId: string;
  service: Service | null;
  addressId: string | null;
  quantity: number;
  canRead: boolean;
}

export function useRequestPrice(draft: RequestDraft, priced: PricedWork): RequestPrice {
  const { offerId, service, addressId, quantity, canRead } = priced;
  const { data: settings } = useSettings();
  const rules = useRules();
  const read = useQuery({
    ...requestQueries.quote(offerId, addressId, quantity, draft.promoCode),
    enabled: canRead,
  });
  // A total that is being read again may no longer be right, so it counts as missing.
  const quote = read.isSuccess && !read.isFetching ? read.data : null;
  const ownPrice = service && priceOffer({ quote, service, draft, settings, rules });
  return {
    quote,
    isReading: read.isFetching,
    error: read.error,
    readAgain: () => void read.refetch(),
    ownPrice,
    totalCents: quote && totalOf(quote, ownPrice),
  };
}
