import type { SupabaseClient } from '@supabase/supabase-js';

import { ApiError } from '@/core/domain/errors';

/** Changes one of the professional's own rows, custom offer or own service. */
export async function changeOffer(
  client: SupabaseClient,
  proId: string,
  id: string,
  fields: object,
): Promise<void> {
  const { data } = await client
    .from('professional_offers')
    .update(fields)
    .eq('id', id)
    .eq('professional_id', proId)
    .select('id')
    .throwOnError();
  // The service finds nothing wrong in a change that reached no row.
  if (data.length === 0) throw new ApiError('NOT_FOUND');
}
