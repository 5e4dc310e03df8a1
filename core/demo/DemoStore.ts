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
  BookingSeries,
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
import type { RelanceTemplate } from '@/core/domain/bookingConstants';
import { requestExpiry } from '@/core/domain/bookingDeadlines';
import { rulesFromSettings, type BookingRules } from '@/core/domain/bookingRules';
import { blocksSlot } from '@/core/domain/bookingStatus';
import { uuid } from '@/core/domain/ids';
import { MINUTE_MS, toMs } from '@/core/domain/instants';
import { slugify } from '@/core/domain/slugs';
import type { BookingStatus, Category, Instant, Service, Zone } from '@/core/domain/types';
import { fail } from './store/fail';
import { sendRebookReminders } from './rules/rebookReminders';
import { RowIndex } from './store/RowIndex';
import { iso } from './store/rows';
import { createSalonState } from './store/salonState';
import { seedStore } from './seed/seedStore';
import { setStatus, type Actor } from './rules/setStatus';
import { slotTester } from './rules/slotFree';

/** One per professional and client. */
export interface ClientRow {
  id: string;
  professional_id: string;
  /** Null for a client known only by a name that the professional typed. */
  customer_id: string | null;
  /** Of the client's file; never given twice. */
  number: number;
  name: string;
  note: string;
  created_at: string;
}

/** A come-back message that was sent. */
export interface RelanceRow {
  id: string;
  professional_id: string;
  client_id: string;
  customer_id: string;
  template: RelanceTemplate;
  note: string | null;
  created_at: string;
}

export interface SeriesRow extends Omit<
  BookingSeries,
  'service_name' | 'is_customer' | 'booking_ids'
> {
  customer_id: string;
  service_id: string;
  /** Of the next date to create. */
  next_index: number;
}

/**
 * The demo's database: tables of plain rows in the order they were added, and the rules that all
 * operations share. It lives as long as the app's process.
 *
 * - Everything here is live: hand out `clone`s only, and take in copies too.
 * - Add rows with `push` (or `unshift` where the newest comes first) and change them in place.
 * - Find bookings and what belongs to them through `booking`, `bookingsOfPro`, `paymentOf`…, which
 *   do not read whole tables. After giving a stored booking another professional, call `reindex`.
 */
export class DemoStore {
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
  seq = 0;
  private nextClientNumber = 1000;
  readonly salon = createSalonState();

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
  private readonly bookingReviews = new RowIndex(
    () => this.reviews,
    (row) => row.booking_id,
  );

  constructor(now: Date | number = Date.now()) {
    seedStore(this, new Date(now));
  }

  booking(id: string): Booking | undefined {
    return this.bookingIds.get(id)[0];
  }

  bookingsOfPro(professionalId: string): readonly Booking[] {
    return this.proBookings.get(professionalId);
  }

  bookingsOfCustomer(customerId: string): readonly Booking[] {
    return this.customerBookings.get(customerId);
  }

  paymentOf(bookingId: string): Payment | undefined {
    return this.bookingPayments.get(bookingId)[0];
  }

  messagesOf(bookingId: string): readonly BookingMessage[] {
    return this.bookingMessages.get(bookingId);
  }

  /** How many of a booking's messages the account has yet to read. */
  unreadCount(bookingId: string, readerId: string | null | undefined): number {
    return this.messagesOf(bookingId).filter(
      (message) => message.read_at === null && message.sender_id !== readerId,
    ).length;
  }

  reviewOf(bookingId: string): Review | undefined {
    return this.bookingReviews.get(bookingId)[0];
  }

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
    return `DEMO${String(this.bookings.length + 1).padStart(4, '0')}`;
  }

  rules(): BookingRules {
    return rulesFromSettings(
      Object.fromEntries(this.settings.map(({ key, value }) => [key, value])),
    );
  }

  setting(key: string, fallback: number): number {
    const value = this.settings.find((row) => row.key === key)?.value;
    return typeof value === 'number' ? value : fallback;
  }

  /** The answer deadline of a request made `now`. */
  expiryFor(start: Instant, now: Instant = Date.now()): string {
    return iso(requestExpiry(start, this.rules(), now));
  }

  commissionsEnabled(): boolean {
    return this.settings.find(({ key }) => key === 'commissions_enabled')?.value === true;
  }

  /** In basis points. */
  commissionRate(service: Pick<Service, 'tier' | 'category_id'>): number {
    if (!this.commissionsEnabled()) return 0;
    const rules = this.commissionRules.filter((r) => r.is_active && r.tier === service.tier);
    const rule =
      rules.find((r) => r.category_id === service.category_id) ??
      rules.find((r) => r.category_id === null) ??
      fail('COMMISSION_RULE_MISSING');
    return rule.rate_bps;
  }

  /** In either direction. */
  isBlocked(a: string | null | undefined, b: string | null | undefined): boolean {
    if (!a || !b) return false;
    return this.userBlocks.some(
      ({ blocker_id, blocked_id }) =>
        (blocker_id === a && blocked_id === b) || (blocker_id === b && blocked_id === a),
    );
  }

  /** `start` and `end` in milliseconds. For many times of one professional use `slotTester`. */
  slotFree(
    professionalId: string,
    start: number,
    end: number,
    excludeId?: string | null,
    memberId?: string | null,
    exclusive = false,
  ): boolean {
    const test = { excludeId, memberId: memberId ?? null, exclusive };
    return slotTester(this, professionalId, start, end, test)(start, end);
  }

  /** Whether a booking could move to another start (in milliseconds), with the same team member. */
  canMoveTo(booking: Booking, start: number): boolean {
    const { id, professional_id, duration_minutes, team_member_id } = booking;
    const end = start + duration_minutes * MINUTE_MS;
    return this.slotFree(professional_id, start, end, id, team_member_id);
  }

  /** Answers the live row. It notifies nobody: that is up to the operation. */
  setStatus(
    bookingId: string,
    toStatus: BookingStatus,
    actor: Actor,
    note: string | null = null,
  ): Booking {
    return setStatus(this, bookingId, toStatus, actor, note);
  }

  /** Notes an event that changes no status. */
  noteEvent(booking: Booking, actorRole: BookingStatusChange['actor_role'], note: string): void {
    this.history.push({
      id: this.nextId(),
      booking_id: booking.id,
      from_status: booking.status,
      to_status: booking.status,
      actor_role: actorRole,
      note,
      created_at: iso(),
    });
  }

  /** Expires the requests past their deadline; answers how many. */
  expireDue(now: Date | number = Date.now()): number {
    const due = this.bookings.filter(
      (booking) => booking.status === 'pending' && toMs(booking.expires_at) <= Number(now),
    );
    for (const booking of due) {
      this.setStatus(
        booking.id,
        'expired',
        { id: null, role: 'system' },
        'Demande expirée sans réponse du professionnel',
      );
      this.notify(
        booking.customer_id,
        'booking_expired',
        'Demande expirée',
        `Votre demande « ${booking.service_name} » n'a pas reçu de réponse à temps.`,
        booking.id,
      );
    }
    return due.length;
  }

  sendRebookReminders(now: Date | number = Date.now()): number {
    return sendRebookReminders(this, now);
  }

  notify(
    userId: string,
    type: NotificationType,
    title: string,
    body: string,
    bookingId: string | null = null,
    data: Record<string, unknown> = {},
  ): void {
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

  refreshRating(professionalId: string): void {
    const professional = this.professional(professionalId);
    if (!professional) return;
    const ratings = this.reviews
      .filter((row) => row.professional_id === professionalId && row.status !== 'hidden')
      .map((row) => row.rating);
    const sum = ratings.reduce((total, rating) => total + rating, 0);
    professional.rating_count = ratings.length;
    professional.rating_avg = ratings.length ? Math.round((sum / ratings.length) * 100) / 100 : 0;
  }

  /** `renew` after a change of name: an approved professional's link never changes. */
  ensureSlug(professional: Professional, renew = false): void {
    if (professional.status === 'draft') return;
    if (professional.public_slug && (professional.status === 'approved' || !renew)) return;
    const name = slugify(professional.display_name).slice(0, 40).replace(/-+$/, '');
    const base = name.length < 3 ? 'pro' : name;
    const isTaken = (slug: string) =>
      this.professionals.some((other) => other !== professional && other.public_slug === slug);
    let slug = base;
    for (let n = 2; isTaken(slug); n++) slug = `${base}-${n}`;
    professional.public_slug = slug;
  }

  /** Enters the client of a confirmed booking into the professional's book. */
  syncClient(booking: Booking): void {
    const { professional_id, customer_id, status } = booking;
    if (!professional_id || !(blocksSlot(status) || status === 'completed')) return;
    const isKnown = this.clients.some(
      (row) => row.professional_id === professional_id && row.customer_id === customer_id,
    );
    if (isKnown) return;
    const name = (booking.customer_first_name ?? '').trim().slice(0, 60) || 'Cliente Kavo';
    this.addClient(professional_id, customer_id, name);
  }

  /** The id of the client whom the professional knows by that name only; null for no name. */
  clientForName(professionalId: string, name: string): string | null {
    const wanted = name.trim().slice(0, 60);
    if (!wanted) return null;
    const known = this.clients.find(
      (row) =>
        row.professional_id === professionalId &&
        row.customer_id === null &&
        row.name.trim().toLowerCase() === wanted.toLowerCase(),
    );
    return (known ?? this.addClient(professionalId, null, wanted)).id;
  }

  private addClient(professionalId: string, customerId: string | null, name: string): ClientRow {
    const row: ClientRow = {
      id: uuid(),
      professional_id: professionalId,
      customer_id: customerId,
      number: this.nextClientNumber++,
      name,
      note: '',
      created_at: iso(),
    };
    this.clients.push(row);
    return row;
  }
}
