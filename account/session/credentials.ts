import { supabase } from '@/core/api/backend';
import { ApiError, toApiError } from '@/core/domain/errors';

/** Of whoever is signed in. */
export async function changePassword(password: string): Promise<void> {
  if (!supabase) throw new ApiError('NOT_CONFIGURED');
  const { error } = await supabase.auth.updateUser({ password });
  if (error) throw toApiError(error);
}

/** `phone` as the phone rule leaves it. From then on it signs the account in. */
export async function changeLoginPhone(phone: string, password: string): Promise<void> {
  if (!supabase) throw new ApiError('NOT_CONFIGURED');
  const { error } = await supabase.rpc('change_login_phone', {
    p_phone: phone,
    p_password: password,
  });
  if (!error) return;
  const refusal = toApiError(error);
  // The text of the sign-in screen would speak of the number too.
  throw refusal.code === 'INVALID_CREDENTIALS' ? new ApiError('WRONG_PASSWORD') : refusal;
}
