import { queryOptions, useQuery } from '@tanstack/react-query';

import { lateCode } from '@/platform/lateCode';
import { Query } from '@/shell/ui';

/** They stand apart: clients and professionals both use them, and neither at the start. */
const templates = () =>
  queryOptions({
    queryKey: ['notification-templates'],
    queryFn: async () =>
      (await lateCode(() => import('@/core/i18n/notifications/renderNotification')))
        .renderNotification,
    staleTime: Infinity,
    // They come with the app: phones need no network for them.
    networkMode: 'always',
  });

/** `renderNotification`, once its templates are there. */
export const useRenderNotification = () => useQuery(templates()).data;

/** Stands in place of notifications until then, and says so when the templates don't come. */
export const NotificationTextsWait = () => (
  <Query query={useQuery(templates())}>{() => null}</Query>
);
