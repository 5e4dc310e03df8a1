import { queryOptions, useQuery } from '@tanstack/react-query';

import { supabase } from '@/core/api/backend';
import { MINUTE_MS } from '@/core/domain/instants';

/** Of a password that the team gave: it has to be replaced, or is no longer valid. */
export type TempPasswordState = 'must_change' | 'expired' | 'none';

/** An answer that fails holds nobody up. */
export async function readTempPasswordState(): Promise<TempPasswordState> {
  try {
    const { data } = (await supabase?.rpc('temp_password_state')) ?? {};
    return data === 'must_change' || data === 'expired' ? data : 'none';
  } catch {
    return 'none';
  }
}

export const tempPasswordQuery = () =>
  queryOptions({
    queryKey: ['pro', 'temp-password'],
    queryFn: readTempPasswordState,
    staleTime: MINUTE_MS,
  });

export const useTempPasswordState = (enabled: boolean) =>
  useQuery({ ...tempPasswordQuery(), enabled: enabled && supabase !== null });
