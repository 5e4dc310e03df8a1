import type { RelanceTemplate } from '@/core/domain/relanceTemplates';
import type { AvailabilityWindow } from '@/core/domain/types';
import type {
  AgendaBlock,
  AgendaBlockInput,
  BlockSale,
  BookingExtra,
  BookingSeries,
  CashSummary,
  DisputeCategory,
  DocumentType,
  EarningsSummary,
  ExtraProposal,
  GalleryPhoto,
  ProBookingView,
  ProClientDetail,
  ProClientRecord,
  ProDossier,
  Professional,
  ProfessionalDocument,
  ProfessionalPrivate,
  ProUrgentRequest,
  RelanceStats,
  RelanceStatus,
  Review,
  SaleInput,
  ServiceOffer,
  TeamMember,
  TeamMemberInput,
  UploadFile,
} from '@/core/api/records';

/** The pictures that everybody sees. */
export interface ProPicturesApi {
  /** A square JPEG picture; answers the new `avatar_path`. */
  setAvatar: (jpeg: Uint8Array) => Promise<string>;
  removeAvatar: () => Promise<void>;

  /** Of every status. */
  listMyGallery: () => Promise<GalleryPhoto[]>;
  addGalleryPhoto: (jpeg: Uint8Array, caption: string) => Promise<GalleryPhoto>;
  removeGalleryPhoto: (id: string) => Promise<void>;
  setGalleryCaption: (id: string, caption: string) => Promise<GalleryPhoto>;
  reorderGallery: (ids: readonly string[]) => Promise<void>;
}

/** The services that a professional offers, each at their own price. */
export interface ProOffersApi {
  saveService: (serviceId: string, priceCents: number, active: boolean) => Promise<ServiceOffer>;
  removeService: (serviceId: string) => Promise<void>;
  setRebookDelay: (serviceId: string, days: number | null) => Promise<void>;
  setOfferRecurrence: (serviceId: string, allowed: boolean) => Promise<void>;
}

/** The professional's own file: profile, documents, gallery, services and opening hours. */
export interface ProFileApi extends ProPicturesApi, ProOffersApi {
  getDossier: () => Promise<ProDossier | null>;
  updateProfile: (fields: Partial<Professional>) => Promise<Professional>;
  updatePrivate: (fields: Partial<ProfessionalPrivate>) => Promise<ProfessionalPrivate>;
  submitApplication: () => Promise<Professional>;
  setZones: (zoneIds: readonly string[]) => Promise<void>;

  uploadDocument: (type: DocumentType, file: UploadFile) => Promise<ProfessionalDocument>;
  deleteDocument: (id: string) => Promise<void>;

  /** Replaces the whole week. */
  setAvailability: (windows: readonly AvailabilityWindow[]) => Promise<void>;
  addException: (day: string) => Promise<void>;
  removeException: (day: string) => Promise<void>;
}

/** The professional's answers and actions on bookings. */
export interface ProBookingsApi {
  listBookings: () => Promise<ProBookingView[]>;
  respond: (bookingId: string, accept: boolean, reason?: string) => Promise<ProBookingView>;
  counterPrice: (bookingId: string, subtotalCents: number) => Promise<ProBookingView>;
  proposeSlot: (bookingId: string, start: string) => Promise<ProBookingView>;
  answerReschedule: (bookingId: string, accept: boolean) => Promise<ProBookingView>;

  start: (bookingId: string) => Promise<ProBookingView>;
  complete: (bookingId: string) => Promise<ProBookingView>;
  cancel: (bookingId: string, reason: string) => Promise<ProBookingView>;
  /** The discount counts only with the mode "discount"; "none" takes a reward back. */
  applyLoyaltyReward: (
    bookingId: string,
    mode: 'none' | 'free' | 'discount',
    discountCents?: number | null,
  ) => Promise<ProBookingView>;
  declareCashReceived: (bookingId: string) => Promise<ProBookingView>;
  /** Opens a dispute on the booking. */
  reportIncident: (
    bookingId: string,
    category: DisputeCategory,
    description: string,
  ) => Promise<unknown>;
  getBookingPhotoUrls: (paths: readonly string[]) => Promise<string[]>;

  listExtras: (bookingIds: readonly string[]) => Promise<BookingExtra[]>;
  proposeExtra: (proposal: ExtraProposal) => Promise<BookingExtra>;
  withdrawExtra: (extraId: string) => Promise<BookingExtra>;
  uploadExtraPhoto: (file: UploadFile) => Promise<string>;

  /** One of `MIN_LEAD_CHOICES`, or null for the platform's rule. */
  setMinLead: (minutes: number | null) => Promise<number | null>;
  setRescheduleAuto: (auto: boolean) => Promise<boolean>;
}

export interface ProUrgentApi {
  listUrgentRequests: () => Promise<ProUrgentRequest[]>;
  /** The first professional to accept gets the booking. */
  acceptUrgentRequest: (requestId: string) => Promise<ProBookingView>;
}

export interface ProSeriesApi {
  respondSeries: (seriesId: string, accept: boolean) => Promise<BookingSeries>;
  listMySeries: () => Promise<BookingSeries[]>;
  stopSeries: (seriesId: string) => Promise<BookingSeries>;
}

/** The agenda's own entries, and money. */
export interface ProAgendaApi {
  /** Every entry that overlaps the range. */
  listBlocks: (from: string, to: string) => Promise<AgendaBlock[]>;
  addBlock: (input: AgendaBlockInput) => Promise<AgendaBlock>;
  deleteBlock: (id: string) => Promise<void>;
  /** False takes the mark back. */
  markNoShow: (id: string, absent: boolean) => Promise<void>;

  earnings: () => Promise<EarningsSummary>;
  /** Both days included. */
  cashSummary: (from: string, to: string) => Promise<CashSummary>;
  recordSale: (input: SaleInput) => Promise<unknown>;
  voidSale: (id: string) => Promise<void>;
  listBlockSales: (from: string, to: string) => Promise<BlockSale[]>;
}

export interface ProPeopleApi {
  listTeam: () => Promise<TeamMember[]>;
  getTeamChoice: () => Promise<boolean>;
  setTeamChoice: (enabled: boolean) => Promise<boolean>;
  saveTeamMember: (input: TeamMemberInput) => Promise<TeamMember>;
  /** A booking or an agenda entry; null takes the assignment away. */
  assignTeamMember: (itemId: string, memberId: string | null) => Promise<void>;

  listClients: () => Promise<ProClientRecord[]>;
  getClient: (id: string) => Promise<ProClientDetail | null>;
  saveClient: (id: string, name: string, note: string) => Promise<void>;
  deleteClient: (id: string) => Promise<void>;
  relanceStatus: (clientId: string) => Promise<RelanceStatus>;
  sendRelance: (clientId: string, template: RelanceTemplate, text?: string) => Promise<void>;
  relanceStats: () => Promise<RelanceStats>;

  listReviews: () => Promise<Review[]>;
  reportReview: (reviewId: string, reason: string) => Promise<Review>;
  replyReview: (reviewId: string, text: string) => Promise<Review>;
}

export interface ProApi
  extends ProFileApi, ProBookingsApi, ProUrgentApi, ProSeriesApi, ProAgendaApi, ProPeopleApi {}
