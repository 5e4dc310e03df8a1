/*
 * Keeps the whole state of the demo in memory as public arrays, maps and sets that other code
 * reads and changes directly. Lookups by booking, professional or customer go through RowIndex
 * objects, which catch up with their table at the next read, so adding a row needs no extra call.
 * The writing helpers fill in ids and times: history lines are appended, while notifications and
 * audit entries go to the front. History and audit ids come from one shared counter.
 */
import type {
  Address,
  AgendaBlock,
  AppSetting,
  AuditLogEntry,
  AvailabilityException,
  AvailabilityRow,
  Booking,
  BookingExtra,
  BookingMessage,
  BookingStatusChange,
  CommissionRule,
  Dispute,
  DisputeProposal,
  GalleryPhoto,
  IncidentReport,
  IncidentReportEvent,
  Notification,
  NotificationType,
  Payment,
  PaymentEvent,
  Professional,
  ProfessionalDocument,
  ProfessionalPrivate,
  Profile,
  Promotion,
  Review,
  Sale,
  ServiceOffer,
  SlotWaitlistEntry,
  StaffRequest,
  TeamMember,
  UrgentRequest,
} from '@/core/api/records';
import { rulesFromSettings, type BookingRules } from '@/core/domain/bookingRules';
import { uuid } from '@/core/domain/ids';
import type { BookingStatus, Category, Service, Zone } from '@/core/domain/types';
import { RowIndex } from './RowIndex';
import { iso } from './rows';
import type { ClientRow, RelanceRow, SeriesRow } from './rowTypes';
import { createSalonState } from './salonState';

/**
 * The demo's tables: plain rows in the order they were added. It knows how to find them and how to
 * add those that every operation writes, and no rule of the marketplace.
 */
export class DemoTables {
  zones: Zone[] = [];
  categories: Category[] = [];
  services: Service[] = [];
  profiles: Profile[] = [];
  professionals: Professional[] = [];
  privates: ProfessionalPrivate[] = [];
  documents: ProfessionalDocument[] = [];
  proZones: { professional_id: string; zone_id: string }[] = [];
  /** The offers. */
  proServices: ServiceOffer[] = [];
  availability: AvailabilityRow[] = [];
  exceptions: AvailabilityException[] = [];
  promotions: Promotion[] = [];
  /** Newest first. */
  commissionRules: CommissionRule[] = [];
  settings: AppSetting[] = [];
  addresses: Address[] = [];
  /**
   * Its length also numbers the demo's own references, see demoReference.
   */
  bookings: Booking[] = [];
  history: BookingStatusChange[] = [];
  payments: Payment[] = [];
  paymentEvents: PaymentEvent[] = [];
  /** Newest first, but for the seeded ones. */
  reviews: Review[] = [];
  disputes: Dispute[] = [];
  disputeProposals: DisputeProposal[] = [];
  /** Newest first. */
  notifications: Notification[] = [];
  redemptions: { promotion_id: string; user_id: string; booking_id: string }[] = [];
  /** Newest first. */
  auditLogs: AuditLogEntry[] = [];
  staffRequests: StaffRequest[] = [];
  favorites: { user_id: string; professional_id: string; created_at: string }[] = [];
  /** The reward that is ready for a booking. */
  loyaltyReady = new Map<string, string>();
  /** "{user id}:{category id}" */
  categoryAlerts = new Set<string>();
  series: SeriesRow[] = [];
  blocks: AgendaBlock[] = [];
  sales: Sale[] = [];
  team: TeamMember[] = [];
  /** Professionals whose clients may choose a team member. */
  teamChoice = new Set<string>();
  urgents: UrgentRequest[] = [];
  messages: BookingMessage[] = [];
  userBlocks: { blocker_id: string; blocked_id: string }[] = [];
  extras: BookingExtra[] = [];
  reports: IncidentReport[] = [];
  reportEvents: IncidentReportEvent[] = [];
  clients: ClientRow[] = [];
  slotWaitlist: SlotWaitlistEntry[] = [];
  relances: RelanceRow[] = [];
  gallery: GalleryPhoto[] = [];
  /** When a booking's reminder to book again was sent, in milliseconds. */
  rebookSent = new Map<string, number>();
  /**
   * The last id given out; the first call of nextId answers 1.
   */
  seq = 0;
  /** Of the last client's file. */
  clientNumber = 999;
  readonly salon = createSalonState();

  /**
   * Each index gets a function, not the array itself, because a table may be replaced as a whole,
   * as seedStore does. An index holding the array would keep reading the old one.
   */
  private readonly bookingIds = new RowIndex(
    () => this.bookings,
    (row) => row.id,
  );
  private readonly proBookings = new RowIndex(
    () => this.bookings,
    (row) => row.professional_id,
  );
  private readonly customerBookings = new RowIndex(
    () => this.bookings,
    (row) => row.customer_id,
  );
  private readonly bookingPayments = new RowIndex(
    () => this.payments,
    (row) => row.booking_id,
  );
  private readonly bookingMessages = new RowIndex(
    () => this.messages,
    (row) => row.booking_id,
  );
  /**
   * A review put at the front moves the others, which makes this index rebuild itself at the next
   * read.
   */
  private readonly bookingReviews = new RowIndex(
    () => this.reviews,
    (row) => row.booking_id,
  );

  /**
   * An unknown id gives an empty group, hence undefined.
   */
  booking(id: string): Booking | undefined {
    return this.bookingIds.get(id)[0];
  }

  /**
   * The array belongs to the index and may grow as bookings are added. Copy it before sorting it
   * or keeping it.
   */
  bookingsOfPro(professionalId: string): readonly Booking[] {
    return this.proBookings.get(professionalId);
  }

  bookingsOfCustomer(customerId: string): readonly Booking[] {
    return this.customerBookings.get(customerId);
  }

  /**
   * Were there several payments for a booking, the first in the table would be the answer.
   */
  paymentOf(bookingId: string): Payment | undefined {
    return this.bookingPayments.get(bookingId)[0];
  }

  messagesOf(bookingId: string): readonly BookingMessage[] {
    return this.bookingMessages.get(bookingId);
  }

  /** How many of a booking's messages the account has yet to read. */
  unreadCount(bookingId: string, readerId: string | null | undefined): number {
    // Without a reader, nobody's own messages are left out: every unread message that has a sender
    // counts.
    return this.messagesOf(bookingId).filter(
      (message) => message.read_at === null && message.sender_id !== readerId,
    ).length;
  }

  reviewOf(bookingId: string): Review | undefined {
    return this.bookingReviews.get(bookingId)[0];
  }

  /**
   * Needed after changing the professional_id of a stored booking, which the index can't notice by
   * itself. The other indexes are not rebuilt, so their key fields must stay as they were when the
   * row was added.
   */
  reindex(): void {
    this.proBookings.forget();
  }

  profile(id: string | null | undefined): Profile | undefined {
    return this.profiles.find((row) => row.id === id);
  }

  professional(id: string | null | undefined): Professional | undefined {
    return this.professionals.find((row) => row.id === id);
  }

  /** Of history, audit log, payment events and report events alike. */
  nextId(): number {
    return ++this.seq;
  }

  /** Eight hexadecimal digits, for what people create. */
  newReference(): string {
    return uuid().slice(0, 8).toUpperCase();
  }

  /** "DEMO0012", for bookings that the demo makes itself. */
  demoReference(): string {
    // With 11 bookings stored, the next is DEMO0012. Call it before adding the booking, and once
    // per booking: two calls without an addition in between give the same text.
    return `DEMO${String(this.bookings.length + 1).padStart(4, '0')}`;
  }

  rules(): BookingRules {
    // Worked out afresh at each call, so a changed setting applies at once.
    return rulesFromSettings(
      Object.fromEntries(this.settings.map(({ key, value }) => [key, value])),
    );
  }

  setting(key: string, fallback: number): number {
    const value = this.settings.find((row) => row.key === key)?.value;
    // A number stored as text gives the fallback, but 0 is kept.
    return typeof value === 'number' ? value : fallback;
  }

  commissionsEnabled(): boolean {
    // Only a stored `true` turns them on; a missing setting means off.
    return this.settings.find(({ key }) => key === 'commissions_enabled')?.value === true;
  }

  /** In either direction. */
  isBlocked(a: string | null | undefined, b: string | null | undefined): boolean {
    // A missing account is blocked by nobody, even when both are missing.
    if (!a || !b) return false;
    return this.userBlocks.some(
      ({ blocker_id, blocked_id }) =>
        (blocker_id === a && blocked_id === b) || (blocker_id === b && blocked_id === a),
    );
  }

  /** A line of a booking's history, which leads to the status that it has now. */
  addHistory(
    booking: Booking,
    from: BookingStatus | null,
    actorRole: BookingStatusChange['actor_role'],
    note: string | null = null,
    at = iso(),
  ): void {
    // The new status is read from the booking, so change it before calling and pass the previous
    // one as `from`.
    this.history.push({
      id: this.nextId(),
      booking_id: booking.id,
      from_status: from,
      to_status: booking.status,
      actor_role: actorRole,
      note,
      created_at: at,
    });
  }

  /** Notes an event that changes no status. */
  noteEvent(booking: Booking, actorRole: BookingStatusChange['actor_role'], note: string): void {
    // The same status on both sides marks the line as a note.
    this.addHistory(booking, booking.status, actorRole, note);
  }

  notify(
    userId: string,
    type: NotificationType,
    title: string,
    body: string,
    bookingId: string | null = null,
    data: Record<string, unknown> = {},
  ): void {
    // Put at the front to keep the newest first.
    this.notifications.unshift({
      id: uuid(),
      user_id: userId,
      type,
      title,
      body,
      booking_id: bookingId,
      read_at: null,
      created_at: iso(),
      data,
    });
  }

  notifyAdmins(
    type: NotificationType,
    title: string,
    body: string,
    bookingId: string | null = null,
  ): void {
    // Each admin gets a separate row, so reading one leaves the others unread.
    for (const { id, role } of this.profiles) {
      if (role === 'admin') this.notify(id, type, title, body, bookingId);
    }
  }

  audit(
    adminId: string,
    action: string,
    entityType: string,
    entityId: string | null,
    details: Record<string, unknown> = {},
  ): void {
    this.auditLogs.unshift({
      id: this.nextId(),
      admin_id: adminId,
      action,
      entity_type: entityType,
      entity_id: entityId,
      details,
      created_at: iso(),
    });
  }
}
