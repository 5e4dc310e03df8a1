import { queryOptions, useQuery } from '@tanstack/react-query';
import { useMemo } from 'react';

import { supabase } from '@/core/api/backend';
import { MINUTE_MS } from '@/core/domain/instants';
import type { Category, Service } from '@/core/domain/types';
import { useI18n } from '@/core/i18n/I18nProvider';
import { localizeCategory, localizeService } from '@/core/i18n/localizedContent';

export interface SignupCatalog {
  categories: Category[];
  services: Service[];
}

const EMPTY: SignupCatalog = { categories: [], services: [] };

async function readSignupCatalog(): Promise<SignupCatalog> {
  if (!supabase) return EMPTY;
  const { data: categories } = await supabase
    .from('categories')
    .select('*')
    .eq('is_active', false)
    .eq('pro_signup_open', true)
    .order('sort_order')
    .overrideTypes<Category[], { merge: false }>()
    .throwOnError();
  if (categories.length === 0) return EMPTY;

  const { data: services } = await supabase
    .from('services')
    .select('*')
    .in(
      'category_id',
      categories.map((category) => category.id),
    )
    .is('owner_professional_id', null)
    .order('sort_order')
    .overrideTypes<Service[], { merge: false }>()
    .throwOnError();
  return { categories, services };
}

/** The trades that professionals may prepare before clients can see them, in French. */
export const signupCatalogQuery = () =>
  queryOptions({
    queryKey: ['pro', 'signup-catalog'],
    queryFn: readSignupCatalog,
    staleTime: 5 * MINUTE_MS,
  });

/** The same in the reader's language; nothing while it loads, or after a failure. */
export function useSignupCatalog(): SignupCatalog {
  const { locale } = useI18n();
  const { data = EMPTY } = useQuery(signupCatalogQuery());
  return useMemo(
    () => ({
      categories: data.categories.map((category) => localizeCategory(category, locale)),
      services: data.services.map((service) => localizeService(service, locale)),
    }),
    [data, locale],
  );
}
