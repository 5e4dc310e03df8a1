import { withinTime } from '@/core/api/withinTime';
import { MINUTE_MS } from '@/core/domain/instants';
import type { GeoPoint } from '@/core/domain/types';
import { phoneLocation } from '@/platform/phoneLocation';
import type { PhonePosition, ReadAddress } from '@/platform/types';

const POSITION_LIMIT_MS = 15_000;
const ADDRESS_LIMIT_MS = 5_000;

export type PositionFailure = 'denied' | 'unavailable';

/** Where the phone is, once its user allows it. Never fails, and never takes for ever. */
export async function findPosition(
  accuracy: 'balanced' | 'high',
): Promise<PhonePosition | PositionFailure> {
  try {
    // People need time to read the question; some browsers never tell that it was put away.
    if (!(await withinTime(phoneLocation.allow(), MINUTE_MS))) return 'denied';
    return await withinTime(phoneLocation.current(accuracy), POSITION_LIMIT_MS);
  } catch {
    return 'unavailable';
  }
}

/** What the phone's geocoder knows of the point; null when it knows nothing or does not answer. */
export async function readAddress(point: GeoPoint): Promise<ReadAddress | null> {
  try {
    return await withinTime(phoneLocation.readAddress(point), ADDRESS_LIMIT_MS);
  } catch {
    return null;
  }
}
