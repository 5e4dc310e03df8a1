import { useQuery } from '@tanstack/react-query';
import { useMemo } from 'react';

import { rulesFromSettings, type BookingRules } from '@/core/domain/bookingRules';

import { settingsQueries } from './settingsQueries';

/** The platform's public settings, as a query. */
export const useSettings = () => useQuery(settingsQueries.all());

/** Always complete: the defaults stand in for what is not loaded. */
export function useRules(): BookingRules {
  const { data } = useSettings();
  return useMemo(() => rulesFromSettings(data), [data]);
}
