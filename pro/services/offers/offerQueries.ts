import { queryOptions } from '@tanstack/react-query';

import type { CustomOffersApi } from './customOffers';

export const offersKey = (proId: string) => ['pro', 'offers', proId] as const;

export const offerQueries = {
  mine: (proId: string, api: CustomOffersApi) =>
    // oxlint-disable-next-line @tanstack/query/exhaustive-deps -- the app has one storage.
    queryOptions({ queryKey: offersKey(proId), queryFn: () => api.list(proId) }),
};
