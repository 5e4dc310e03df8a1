import type { SupabaseClient } from '@supabase/supabase-js';

/** What all hosted groups share. */
export interface HostedFrame {
  readonly db: SupabaseClient;
}

export const createHostedFrame = (db: SupabaseClient): HostedFrame => ({ db });
