/*
 * Returns a Supabase client unchanged as a `PhoneBackend`, which compiles only while the client's
 * type fits that interface.
 */
import type { SupabaseClient } from '@supabase/supabase-js';
import type { PhoneBackend } from '@/core/domain/phoneVerification';
export const f = (c: SupabaseClient): PhoneBackend => c;
