/**
 * The phone's position, sent for one booking while its holder is on the way. Which booking stands in
 * the plain storage: the phone may start the app anew, without a screen, between two positions.
 */
/* oxlint-disable kavo/in-one-name -- A position goes to the stored booking, forgotten with its person. */
import { supabase } from '@/core/api/backend';
import { inTurn } from '@/core/api/inTurn';
import { inOneName } from '@/core/api/repeats/inOneName';
import { savedLocale } from '@/core/i18n/savedLocale';
import { backgroundPosition } from '@/platform/backgroundPosition';
import { phoneLocation } from '@/platform/phoneLocation';
import { plainStorage } from '@/platform/plainStorage';
import type { TimedPosition } from '@/platform/types';

import { SHARING_TITLE, sharingBody, type TripRole } from './sharingTexts';
import { getClientTrip, getTrip, refreshRoute, sendClientPosition, sendPosition } from './tripApi';

const BOOKING_KEY = 'trip.active';
const ROLE_KEY = 'trip.who';

export type SharingAnswer = 'ok' | 'denied' | 'unavailable';

export const sharingSupported = backgroundPosition.isSupported;

/** The booking that this phone shares its position for. */
export const activeSharing = (): Promise<string | null> =>
  plainStorage.getItem(BOOKING_KEY).catch(() => null);

const activeRole = async (): Promise<TripRole> =>
  (await plainStorage.getItem(ROLE_KEY).catch(() => null)) === 'customer'
    ? 'customer'
    : 'professional';

/** Tells one sharing from the next, which may be for the same booking. */
let starts = 0;

/** One after the other: the end of one trip must not take away the next one's updates. */
const nextChange = <Result>(work: () => Promise<Result>) => inTurn(BOOKING_KEY, work);

/** Fails only when the phone can't tell, or can't remember, or is somebody else's by then. */
export async function startSharing(
  bookingId: string,
  role: TripRole = 'professional',
): Promise<SharingAnswer> {
  const own = inOneName({ begin });
  if (!(await backgroundPosition.isSwitchedOn())) return 'unavailable';
  if (!(await phoneLocation.allow())) return 'denied';
  return own.begin(bookingId, role);
}

const begin = (bookingId: string, role: TripRole): Promise<SharingAnswer> =>
  nextChange(async () => {
    starts += 1;
    try {
      await plainStorage.setItem(BOOKING_KEY, bookingId);
      await plainStorage.setItem(ROLE_KEY, role);
    } catch (failure) {
      await end();
      throw failure;
    }
    void sendFirst(bookingId, role).catch(() => {});
    try {
      const body = sharingBody(await savedLocale(), role);
      await backgroundPosition.start({ title: SHARING_TITLE, body });
      return 'ok';
    } catch {
      await end();
      return 'unavailable';
    }
  });

/** The client need not wait until the phone has moved. */
async function sendFirst(bookingId: string, role: TripRole): Promise<void> {
  const position = await backgroundPosition.current();
  // Finding it may take longer than the trip lasts.
  if ((await activeSharing()) !== bookingId) return;
  await send(bookingId, role, position);
  if (role === 'professional') await refreshRoute(bookingId, true);
}

const send = (bookingId: string, role: TripRole, position: TimedPosition) =>
  (role === 'customer' ? sendClientPosition : sendPosition)(bookingId, position);

/** Stops at once, or only if it is that booking which is shared. Never fails. */
export const stopSharing = (bookingId?: string): Promise<void> =>
  nextChange(async () => {
    if (bookingId === undefined || (await activeSharing()) === bookingId) await end();
  });

/** For an answer that comes late: what was started since goes on. */
const stopStarted = (start: number): Promise<void> =>
  nextChange(async () => {
    if (start === starts) await end();
  });

async function end(): Promise<void> {
  await plainStorage.removeItem(BOOKING_KEY).catch(() => {});
  await plainStorage.removeItem(ROLE_KEY).catch(() => {});
  await backgroundPosition.stop().catch(() => {});
}

/** For each position that the phone reports, with or without a screen. */
export async function sharePosition(position: TimedPosition): Promise<void> {
  const start = starts;
  try {
    const bookingId = await plainStorage.getItem(BOOKING_KEY);
    if (bookingId === null) {
      // The phone was not told to stop, or did not do it.
      await nextChange(async () => {
        if ((await plainStorage.getItem(BOOKING_KEY)) === null) await backgroundPosition.stop();
      });
      return;
    }
    const role = await activeRole();
    if ((await isSignedOut()) || !(await send(bookingId, role, position))) {
      await stopStarted(start);
    } else if (role === 'professional') {
      await refreshRoute(bookingId);
    }
  } catch {
    // No network, mostly. The next position tries again.
  }
}

/** Fails when an expired session can't be renewed: its owner is still signed in. */
async function isSignedOut(): Promise<boolean> {
  if (!supabase) return false;
  const { data, error } = await supabase.auth.getSession();
  return data.session === null && !error;
}

/**
 * Stops when the trip has ended elsewhere. A phone that stands still reports no positions, so that
 * the server has no occasion to say so.
 */
export async function endSharingIfOver(): Promise<void> {
  const start = starts;
  const bookingId = await activeSharing();
  if (bookingId === null) return;
  try {
    if ((await isSignedOut()) || !(await isOnTheWay(bookingId))) await stopStarted(start);
  } catch {
    // Not known.
  }
}

async function isOnTheWay(bookingId: string): Promise<boolean> {
  if ((await activeRole()) === 'customer') {
    return (await getClientTrip(bookingId)).stage === 'en_route';
  }
  const trip = await getTrip(bookingId);
  return trip?.stage === 'en_route' && trip.booking_status === 'accepted';
}
