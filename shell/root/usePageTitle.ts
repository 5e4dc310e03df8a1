import { useNavigationContainerRef } from 'expo-router';
import { useEffect } from 'react';

import { brand } from '@/core/domain/brand';
import { setPageTitle } from '@/platform/pageTitle';

/** Names a browser's page, and so its place in the history, after the screen in front. */
export function usePageTitle(): void {
  const container = useNavigationContainerRef();
  useEffect(() => {
    const show = (options: { title?: string } | undefined) => {
      const title = options?.title ?? brand.name;
      setPageTitle(title === brand.name ? title : `${title} · ${brand.name}`);
    };
    show(container.getCurrentOptions());
    return container.addListener('options', ({ data }) => show(data.options));
  });
}
