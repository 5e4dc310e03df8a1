import type { Booking, Professional } from '@/core/api/records';
import type { BookingStatus, Instant, Service } from '@/core/domain/types';
import { clientForName, syncClient } from './rules/clientBook';
import { commissionRate } from './rules/commissionRate';
import { ensureSlug } from './rules/ensureSlug';
import { expireDue, expiryFor } from './rules/expiry';
import { sendRebookReminders } from './rules/rebookReminders';
import { refreshRating } from './rules/refreshRating';
import { setStatus, type Actor } from './rules/setStatus';
import { canMoveTo, slotFree } from './rules/slotFree';
import { seedStore } from './seed/seedStore';
import { DemoTables } from './store/DemoTables';

/**
 * The demo's database: its tables, filled, and by name the rules that all operations share. It
 * lives as long as the app's process.
 *
 * - Everything here is live: hand out `clone`s only, and take in copies too.
 * - Add rows with `push` (or `unshift` where the newest comes first) and change them in place.
 * - Find bookings and what belongs to them through `booking`, `bookingsOfPro`, `paymentOf`…, which
 *   do not read whole tables. After giving a stored booking another professional, call `reindex`.
 */
export class DemoStore extends DemoTables {
  constructor(now: Date | number = Date.now()) {
    super();
    seedStore(this, new Date(now));
  }

  expiryFor(start: Instant, now?: Instant): string {
    return expiryFor(this, start, now);
  }

  expireDue(now?: Date | number): number {
    return expireDue(this, now);
  }

  commissionRate(service: Pick<Service, 'tier' | 'category_id'>): number {
    return commissionRate(this, service);
  }

  /** `start` and `end` in milliseconds. For many times of one professional use `slotTester`. */
  slotFree(
    professionalId: string,
    start: number,
    end: number,
    excludeId?: string | null,
    memberId?: string | null,
    exclusive?: boolean,
  ): boolean {
    return slotFree(this, professionalId, start, end, { excludeId, memberId, exclusive });
  }

  /** `start` in milliseconds. */
  canMoveTo(booking: Booking, start: number): boolean {
    return canMoveTo(this, booking, start);
  }

  /** Answers the live row. It notifies nobody: that is up to the operation. */
  setStatus(
    bookingId: string,
    toStatus: BookingStatus,
    actor: Actor,
    note?: string | null,
  ): Booking {
    return setStatus(this, bookingId, toStatus, actor, note);
  }

  sendRebookReminders(now?: Date | number): number {
    return sendRebookReminders(this, now);
  }

  refreshRating(professionalId: string): void {
    refreshRating(this, professionalId);
  }

  ensureSlug(professional: Professional, renew?: boolean): void {
    ensureSlug(this, professional, renew);
  }

  syncClient(booking: Booking): void {
    syncClient(this, booking);
  }

  clientForName(professionalId: string, name: string): string | null {
    return clientForName(this, professionalId, name);
  }
}
