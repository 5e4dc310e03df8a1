import { useRouter } from 'expo-router';
import { useMemo } from 'react';

import type { LocationMode } from '@/market/place/locationMode';
import type { Category, Service } from '@/core/domain/types';

/** The ways from the home tab into the catalogue; the mode goes along. */
export function useHomeLinks(mode: LocationMode) {
  const router = useRouter();
  return useMemo(
    () => ({
      openCategory: ({ id, name }: Pick<Category, 'id' | 'name'>) =>
        router.push({ pathname: '/category/[id]', params: { id, name, mode } }),
      openService: ({ id }: Pick<Service, 'id'>) =>
        router.push({ pathname: '/service/[id]', params: { id, mode } }),
      openAllServices: () => router.push({ pathname: '/services', params: { mode } }),
    }),
    [router, mode],
  );
}

export type HomeLinks = ReturnType<typeof useHomeLinks>;
