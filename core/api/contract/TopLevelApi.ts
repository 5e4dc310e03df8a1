import type { Category, Service, Zone } from '@/core/domain/types';
import type {
  AlertChannels,
  BookingClosure,
  CheckinOutcome,
  ClientTripState,
  GalleryPhoto,
  Notification,
  OfferListing,
  OfferSummary,
  Professional,
  ProfessionalStatus,
  ProfessionalWithOffers,
  Profile,
  ProListings,
  PublicSettings,
  Review,
  SalonListing,
  StaffRequest,
  WebPushSubscription,
} from '@/core/api/records';

export interface ServiceFilter {
  categoryId?: string;
  popular?: boolean;
  search?: string;
}

export interface AccountApi {
  me: () => Promise<Profile | null>;
  updateMe: (fields: Partial<Profile>) => Promise<Profile>;
  myProStatus: () => Promise<ProfessionalStatus | null>;
  becomeProfessional: () => Promise<ProfessionalStatus>;
  myStaffRequest: () => Promise<StaffRequest | null>;
  /** A one-time token for the web space of professionals. */
  webSessionToken: () => Promise<string | null>;
  canDeleteMyAccount: () => Promise<boolean>;
  deleteMyAccount: (password?: string) => Promise<void>;
}

export interface CatalogueApi {
  listZones: () => Promise<Zone[]>;
  listCategories: () => Promise<Category[]>;
  listServices: (filter?: ServiceFilter) => Promise<Service[]>;
  getService: (id: string) => Promise<Service | null>;
}

export interface BrowsingApi {
  /** Cheapest first. */
  listOffers: (
    serviceId: string,
    zoneId?: string | null,
    options?: { city?: string | null; forListing?: boolean },
  ) => Promise<OfferListing<Professional>[]>;
  /** At most 60 distinct services a call; every one has its list in the answer. */
  listProListings: <Mode extends keyof ProListings>(
    serviceIds: readonly string[],
    zoneId: string | null,
    mode: Mode,
    city?: string | null,
  ) => Promise<Record<string, ProListings[Mode][]>>;
  /** By service id. */
  listOfferSummaries: (
    zoneId?: string | null,
    city?: string | null,
  ) => Promise<Record<string, OfferSummary>>;
  listSalons: (serviceId: string, city?: string | null) => Promise<SalonListing[]>;
  getProfessional: (id: string) => Promise<ProfessionalWithOffers | null>;
  getProfessionalBySlug: (slug: string) => Promise<ProfessionalWithOffers | null>;
  /** The published photos. */
  listProGallery: (professionalId: string) => Promise<GalleryPhoto[]>;
  listReviews: (professionalId: string) => Promise<Review[]>;
}

export interface NotificationsApi {
  listNotifications: () => Promise<Notification[]>;
  /** Without ids: all of them. */
  markNotificationsRead: (ids?: readonly string[]) => Promise<void>;
  getPublicSettings: () => Promise<PublicSettings>;
  myAlertChannels: () => Promise<AlertChannels>;
  registerPushToken: (token: string, platform: string) => Promise<void>;
  setPushTokenSound: (token: string, sound: string) => Promise<void>;
  unregisterPushToken: (token: string) => Promise<void>;
  saveWebPush: (subscription: WebPushSubscription) => Promise<void>;
}

/** What remains to say once a booking's time has come. */
export interface ClosureApi {
  getClientTrip: (bookingId: string) => Promise<ClientTripState>;
  bookingClosure: (bookingId: string) => Promise<BookingClosure>;
  answerHappened: (bookingId: string, happened: boolean) => Promise<BookingClosure>;
  checkinAtPlace: (
    bookingId: string,
    latitude: number,
    longitude: number,
    accuracy?: number | null,
  ) => Promise<CheckinOutcome>;
}

export interface TopLevelApi
  extends AccountApi, CatalogueApi, BrowsingApi, NotificationsApi, ClosureApi {}
