import { router, useGlobalSearchParams, usePathname, type Href } from 'expo-router';
import { useEffect, useEffectEvent } from 'react';

import { Loading } from '@/shell/ui/Loading';
import { Screen } from '@/shell/ui/Screen';
import { returnHref } from '../accountRoutes';
import { routeOfWebLink } from './routeOfWebLink';

/**
 * An address without a screen. In a browser that is also how the links of our web site arrive,
 * which on a phone are rewritten before the router sees them. Anything else starts over.
 */
export function UnknownAddress() {
  const pathname = usePathname();
  const params = useGlobalSearchParams();

  const open = useEffectEvent(async (path: string) => {
    const { 'not-found': _segments, ...query } = params;
    const route = await routeOfWebLink(returnHref(path, query) ?? path).catch(() => null);
    router.replace((route ?? '/') as Href);
  });
  useEffect(() => void open(pathname), [pathname]);

  return (
    <Screen scroll={false}>
      <Loading />
    </Screen>
  );
}
