import { useQuery } from '@tanstack/react-query';

import { placeQueries } from '@/market/place/placeQueries';
import { useCity } from '@/market/place/useCity';
import { cityOf } from '@/core/domain/cities';

/** Whether a service's average price was observed in the city where it takes place. */
export function useHasObservedPrices(
  salonCity: string | null | undefined,
  zoneId: string | null | undefined,
): boolean {
  const { data: zones } = useQuery(placeQueries.zones());
  const currentCity = useCity().city;
  const zone = zones?.find(({ id }) => id === zoneId);
  return cityOf(salonCity ?? zone?.city ?? currentCity.id).observedPrices;
}
