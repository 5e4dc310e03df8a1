import type { SupabaseClient } from '@supabase/supabase-js';

/** How long the back office may open a private file. */
export const SIGNED_URL_TTL_SECONDS = 120;
const BOOKING_PHOTO_SECONDS = 600;

interface SignedUrl {
  path: string;
  url: string;
}

/** Temporary addresses of private files; those that cannot be signed are left out. */
export async function signedUrls(
  db: SupabaseClient,
  bucket: string,
  paths: readonly string[],
  seconds: number,
): Promise<SignedUrl[]> {
  if (paths.length === 0) return [];
  const { data } = await db.storage.from(bucket).createSignedUrls([...paths], seconds);
  return (data ?? []).flatMap(({ path, signedUrl }) =>
    path && signedUrl ? { path, url: signedUrl } : [],
  );
}

export const signedPhotos = async (
  db: SupabaseClient,
  paths: readonly string[],
): Promise<string[]> =>
  (await signedUrls(db, 'booking-photos', paths, BOOKING_PHOTO_SECONDS)).map(({ url }) => url);
