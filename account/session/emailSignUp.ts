import type { SupabaseClient } from '@supabase/supabase-js';

import { mayHaveSignedUp } from '@/core/domain/phoneVerification';
import type { SignUpInput } from './Account';
import { authAnswer } from './authAnswer';
import { clientUrl } from './clientUrl';

/** Answers whether that signs the person in; otherwise the account waits for the mail's link. */
export async function emailSignUp(
  { auth }: SupabaseClient,
  { email, password, first_name, last_name }: SignUpInput,
  pageOrigin: string | null,
): Promise<boolean> {
  const options = {
    emailRedirectTo: `${clientUrl(pageOrigin)}/`,
    data: { account_type: 'customer', first_name, last_name, phone: null },
  };
  const { data } = await authAnswer(() => auth.signUp({ email, password, options })).catch(
    (failure: unknown) => {
      if (!mayHaveSignedUp(failure)) throw failure;
      // Whoever knows the password is the one whose first answer was lost.
      return authAnswer(() => auth.signInWithPassword({ email, password })).catch(() => {
        throw failure;
      });
    },
  );
  return data.session !== null;
}
