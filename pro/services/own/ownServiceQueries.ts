import { queryOptions } from '@tanstack/react-query';

import type { OwnServicesApi } from './ownServicesApi';

export const ownServicesKey = (proId: string) => ['pro', 'own-services', proId] as const;

export const ownServiceQueries = {
  mine: (proId: string, api: OwnServicesApi) =>
    // oxlint-disable-next-line @tanstack/query/exhaustive-deps -- the app has one storage.
    queryOptions({ queryKey: ownServicesKey(proId), queryFn: () => api.list(proId) }),
};
