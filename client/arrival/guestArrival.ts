import { arrivalIsActive } from '@/core/domain/arrivalIsActive';
import type { SalonArrival } from '@/core/api/records';
import { secureKeys, sessionStorage } from '@/core/api/sessionStorage';
import { idOrNull } from '@/core/domain/ids';

/** The check-in of somebody without an account: the phone alone knows the key to it. */
export interface GuestArrival {
  id: string;
  guestKey: string;
  /** Of the link with which it was made. */
  slug: string;
  salonId: string;
  status: string;
  memberName: string | null;
  ahead: number;
  arrivedAt: string;
  expiresAt: string;
}

export function guestArrivalFrom(arrival: SalonArrival, slug: string): GuestArrival | null {
  if (!arrival.guest_key) return null;
  return {
    id: arrival.id,
    guestKey: arrival.guest_key,
    slug,
    salonId: arrival.salon_id ?? '',
    status: arrival.status,
    memberName: arrival.member_name,
    ahead: arrival.ahead ?? 0,
    arrivedAt: arrival.arrived_at ?? '',
    expiresAt: arrival.expires_at,
  };
}

const text = (value: unknown): string | null => (typeof value === 'string' ? value : null);

/** Null for what is spoilt, over or past its time. */
export function parseGuestArrival(stored: string | null, now: number): GuestArrival | null {
  const fields = readFields(stored);
  const id = idOrNull(fields.id);
  const guestKey = text(fields.guestKey);
  const slug = text(fields.slug);
  const status = text(fields.status);
  const expiresAt = text(fields.expiresAt);
  if (!id) return null;
  if (!guestKey || !/^[0-9a-f]{32}$/.test(guestKey)) return null;
  if (slug === null || !status || !arrivalIsActive(status)) return null;
  if (!expiresAt || !(Date.parse(expiresAt) > now)) return null;
  return {
    id,
    guestKey,
    slug,
    salonId: text(fields.salonId) ?? '',
    status,
    memberName: text(fields.memberName),
    ahead: typeof fields.ahead === 'number' ? fields.ahead : 0,
    arrivedAt: text(fields.arrivedAt) ?? '',
    expiresAt,
  };
}

function readFields(stored: string | null): Partial<Record<keyof GuestArrival, unknown>> {
  try {
    return (JSON.parse(stored ?? '') as object | null) ?? {};
  } catch {
    return {};
  }
}

export async function loadGuestArrival(now: number = Date.now()): Promise<GuestArrival | null> {
  const stored = await sessionStorage.getItem(secureKeys.guestArrival).catch(() => null);
  const arrival = parseGuestArrival(stored, now);
  if (stored && !arrival) await keepGuestArrival(null);
  return arrival;
}

/** Null forgets it. A phone that refuses shows the arrival for as long as the screen is open. */
export const keepGuestArrival = (arrival: GuestArrival | null): Promise<void> =>
  (arrival
    ? sessionStorage.setItem(secureKeys.guestArrival, JSON.stringify(arrival))
    : sessionStorage.removeItem(secureKeys.guestArrival)
  ).catch(() => {});
