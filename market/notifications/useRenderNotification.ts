import { queryOptions, useQuery } from '@tanstack/react-query';

/** They stand apart: clients and professionals both use them, and neither at the start. */
const templates = () =>
  queryOptions({
    queryKey: ['notification-templates'],
    queryFn: async () =>
      (await import('@/core/i18n/notifications/renderNotification')).renderNotification,
    staleTime: Infinity,
    // They come with the app: phones need no network for them.
    networkMode: 'always',
  });

/** `renderNotification`, once its templates are there. */
export const useRenderNotification = () => useQuery(templates()).data;
