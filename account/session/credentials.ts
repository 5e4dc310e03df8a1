import { supabase } from '@/core/api/backend';
import { ApiError, toApiError } from '@/core/domain/errors';

/** Of whoever is signed in. */
export async function changePassword(password: string): Promise<void> {
  if (!supabase) throw new ApiError('NOT_CONFIGURED');
  const { error } = await supabase.auth.updateUser({ password });
  if (error) throw toApiError(error);
}

/** `phone` as the phone rule leaves it; answers the number that signs the account in from then on. */
export async function changeLoginPhone(phone: string, password: string): Promise<string> {
  if (!supabase) throw new ApiError('NOT_CONFIGURED');
  const { data, error } = await supabase.rpc('change_login_phone', {
    p_phone: phone,
    p_password: password,
  });
  if (!error) return typeof data === 'string' ? data : phone;
  const refusal = toApiError(error);
  // The text of the sign-in screen would speak of the number too.
  throw refusal.code === 'INVALID_CREDENTIALS' ? new ApiError('WRONG_PASSWORD') : refusal;
}
