import type { Slot } from '@/core/domain/types';
import type {
  Address,
  AddressInput,
  Booking,
  BookingBundle,
  BookingCardPage,
  BookingExtra,
  BookingPageRequest,
  BookingSeries,
  CreateBookingInput,
  Dispute,
  DisputeCategory,
  IncidentCategory,
  Professional,
  Quote,
  QuoteRequest,
  ReportReceipt,
  Review,
  SeriesFrequency,
  SlotWaitlistEntry,
  UploadFile,
  UrgentRequest,
} from '@/core/api/records';

/** Addresses, slots, the quote, the request itself, and the client's bookings. */
export interface CustomerBookingApi {
  listAddresses: () => Promise<Address[]>;
  saveAddress: (input: AddressInput) => Promise<Address>;
  deleteAddress: (id: string) => Promise<void>;
  /** The free starts of a day. */
  getAvailableSlots: (
    offerId: string,
    day: string,
    quantity: number,
    teamMemberId?: string | null,
  ) => Promise<Slot[]>;
  /** The members a client may choose; none when the salon does not offer the choice. */
  listSalonTeam: (professionalId: string) => Promise<{ id: string; name: string }[]>;
  quoteBooking: (request: QuoteRequest) => Promise<Quote>;
  createBooking: (input: CreateBookingInput) => Promise<Booking>;
  /** Answers the stored path. */
  uploadBookingPhoto: (file: UploadFile) => Promise<string>;
  listBookings: () => Promise<Booking[]>;
  listBookingsPage: (request: BookingPageRequest) => Promise<BookingCardPage>;
  getBooking: (id: string) => Promise<BookingBundle | null>;
}

/** What the client does with a booking, and around it. */
export interface CustomerActionsApi {
  cancelBooking: (bookingId: string, reason?: string) => Promise<Booking>;
  reconfirmBooking: (bookingId: string) => Promise<Booking>;
  respondSlotProposal: (bookingId: string, accept: boolean) => Promise<Booking>;
  /** Moves the booking, or asks for the move when the professional answers by hand. */
  rescheduleBooking: (bookingId: string, start: string) => Promise<Booking>;
  withdrawReschedule: (bookingId: string) => Promise<Booking>;
  respondPriceCounter: (bookingId: string, accept: boolean) => Promise<Booking>;
  listExtras: (bookingId: string) => Promise<BookingExtra[]>;
  respondExtra: (extraId: string, accept: boolean) => Promise<BookingExtra>;
  getExtraPhotoUrls: (paths: readonly string[]) => Promise<string[]>;

  submitReview: (bookingId: string, rating: number, comment: string) => Promise<Review>;
  reportIncident: (
    bookingId: string,
    category: IncidentCategory,
    description: string,
    attachments?: readonly string[],
  ) => Promise<ReportReceipt>;
  myReports: (bookingId: string) => Promise<ReportReceipt[]>;
  openDispute: (
    bookingId: string,
    category: DisputeCategory,
    description: string,
  ) => Promise<Dispute>;
  getProPhone: (bookingId: string) => Promise<string | null>;
  reportGalleryPhoto: (photoId: string, reason: string) => Promise<void>;

  joinSlotWaitlist: (
    offerId: string,
    day: string,
    from?: string | null,
    to?: string | null,
    quantity?: number,
    inSalon?: boolean,
  ) => Promise<SlotWaitlistEntry>;
  leaveSlotWaitlist: (id: string) => Promise<void>;
  slotWaitlistOpen: (offerId: string, day: string) => Promise<boolean>;
  mySlotWaitlist: () => Promise<SlotWaitlistEntry[]>;

  listFavorites: () => Promise<Professional[]>;
  addFavorite: (professionalId: string) => Promise<void>;
  removeFavorite: (professionalId: string) => Promise<void>;
  getCategoryAlert: (categoryId: string) => Promise<boolean>;
  setCategoryAlert: (categoryId: string, on: boolean, zoneId?: string | null) => Promise<boolean>;
}

export interface CustomerUrgentApi {
  createUrgentRequest: (
    serviceId: string,
    addressId: string,
    notes?: string,
  ) => Promise<UrgentRequest>;
  getUrgentRequest: (id: string) => Promise<UrgentRequest | null>;
  /** The client's own, whatever became of it. */
  getLatestUrgentRequest: () => Promise<UrgentRequest | null>;
  cancelUrgentRequest: (id: string) => Promise<UrgentRequest>;
}

export interface CustomerSeriesApi {
  /** Without a count the series has no end. */
  requestSeries: (
    bookingId: string,
    frequency: SeriesFrequency,
    occurrences: number | null,
  ) => Promise<BookingSeries>;
  listMySeries: () => Promise<BookingSeries[]>;
  canRepeat: (bookingId: string) => Promise<boolean>;
  stopSeries: (seriesId: string) => Promise<BookingSeries>;
}

export interface CustomerApi
  extends CustomerBookingApi, CustomerActionsApi, CustomerUrgentApi, CustomerSeriesApi {}
