import { queryOptions } from '@tanstack/react-query';

import { api } from '@/core/api/backend';

/** The list of the screen outside the professionals' space, which patches it after a reply. */
export const myReviews = () =>
  queryOptions({ queryKey: ['my-reviews'], queryFn: () => api.pro.listReviews() });
