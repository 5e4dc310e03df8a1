import { createClient, type SupabaseClient } from '@supabase/supabase-js';

import { sessionStorage } from '@/core/api/sessionStorage';

export { SupabaseApi } from './SupabaseApi';

export function connect(address: string, key: string): SupabaseClient {
  return createClient(address, key, {
    auth: {
      storage: sessionStorage,
      autoRefreshToken: true,
      persistSession: true,
      detectSessionInUrl: false,
    },
  });
}
