import { queryOptions, useQuery } from '@tanstack/react-query';

import { rawApi } from '@/core/api/backend';
import { MINUTE_MS } from '@/core/domain/instants';
import { useI18n } from '@/core/i18n/I18nProvider';
import { localizeZone } from '@/core/i18n/localizedContent';

/** With their French names, which bookings keep copies of. */
const rawZones = () =>
  queryOptions({
    queryKey: ['zones', 'raw'],
    queryFn: () => rawApi.listZones(),
    staleTime: 10 * MINUTE_MS,
  });

/** Gives the zone name that a booking or a salon keeps in the reader's language. */
export function useZoneName(): (name: string) => string {
  const { locale } = useI18n();
  const { data: zones } = useQuery({ ...rawZones(), enabled: locale !== 'fr' });
  return (name) => {
    const zone = zones?.find((row) => row.name === name);
    return zone ? localizeZone(zone, locale).name : name;
  };
}
