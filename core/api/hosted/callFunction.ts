import type { SupabaseClient } from '@supabase/supabase-js';

import { ApiError } from '@/core/domain/errors';

interface Call {
  method?: 'POST' | 'DELETE';
  body?: ArrayBuffer | Record<string, unknown>;
  headers?: Record<string, string>;
}

/** The `error` of the JSON body with which a server function refused a call. */
export async function functionErrorCode(
  failure: unknown,
  otherwise = 'UPLOAD_FAILED',
): Promise<string> {
  // The request got no answer, so there is no body to read.
  if ((failure as Error).name === 'FunctionsFetchError') return 'NETWORK';
  try {
    const { context } = failure as { context: Response };
    const { error } = (await context.json()) as { error?: unknown };
    return typeof error === 'string' && error ? error : otherwise;
  } catch {
    return otherwise;
  }
}

/** The answer of a server function; a refusal fails with the function's own code. */
export async function callFunction<Result>(
  db: SupabaseClient,
  name: string,
  { method = 'POST', ...call }: Call = {},
): Promise<Partial<Result>> {
  const answer = await db.functions.invoke<Partial<Result>>(name, { method, ...call });
  if (answer.error) throw new ApiError(await functionErrorCode(answer.error));
  return answer.data ?? {};
}

/** For the part of an answer without which the upload did not succeed. */
export function uploaded<Part>(part: Part | null | undefined): Part {
  if (part == null) throw new ApiError('UPLOAD_FAILED');
  return part;
}
