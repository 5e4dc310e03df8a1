import type { SupabaseClient } from '@supabase/supabase-js';

import { harmless } from '@/core/api/repeats/attempts';
import { sendOnce } from '@/core/api/repeats/sendOnce';
import { ApiError } from '@/core/domain/errors';

/** Changes one of the professional's own rows, custom offer or own service. */
export const changesOf = (client: SupabaseClient) =>
  sendOnce<[proId: string, id: string, fields: object], void>(async (proId, id, fields) => {
    const { data } = await client
      .from('professional_offers')
      .update(fields)
      .eq('id', id)
      .eq('professional_id', proId)
      .select('id')
      .throwOnError();
    // The service finds nothing wrong in a change that reached no row.
    if (data.length === 0) throw new ApiError('NOT_FOUND');
  }, harmless);
