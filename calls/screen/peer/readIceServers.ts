import type { CallSession } from '@/calls/service';
import { withinTime } from '@/core/api/withinTime';
import { brand } from '@/core/domain/brand';
import { settings } from '@/core/domain/settings';

/** Somebody waits for the call. */
const LIMIT_MS = 5000;

/** The relays through which two phones find each other, from our site; else a public helper. */
export async function readIceServers(
  bookingId: string,
  { accessToken }: Pick<CallSession, 'accessToken'>,
): Promise<RTCIceServer[]> {
  try {
    const address = `${brand.websiteUrl}/api/ice?booking=${encodeURIComponent(bookingId)}`;
    const asked = fetch(address, { headers: { Authorization: `Bearer ${accessToken}` } });
    const answer = await withinTime(asked, LIMIT_MS);
    const { iceServers } = (await answer.json()) as { iceServers?: RTCIceServer[] };
    if (answer.ok && Array.isArray(iceServers)) return iceServers;
  } catch {
    // The helper below is enough on most networks.
  }
  return [{ urls: settings.stunUrl }];
}
