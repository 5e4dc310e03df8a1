import type { Page } from '@/core/domain/paging';
import type { BookingStatus, Category, Service, ServiceTier, Zone } from '@/core/domain/types';
import type {
  AccountStatus,
  AdminBookingFile,
  AdminDisputeRow,
  AdminPaymentRow,
  AdminProfessionalFile,
  AdminStats,
  AppSetting,
  AuditLogEntry,
  Booking,
  CommissionRule,
  CustomerRow,
  Dispute,
  DisputeOutcome,
  DisputeProposal,
  ExportEntity,
  ExportRow,
  GalleryPhoto,
  GalleryQueueRow,
  IncidentReport,
  IncidentReportFile,
  Professional,
  ProfessionalAction,
  ProfessionalDocument,
  ProfessionalStatus,
  Profile,
  Promotion,
  ProReachability,
  ReportAction,
  ReportStatus,
  Review,
  SearchRequest,
  SettingValue,
  StaffRequest,
  StaffRequestRow,
} from '@/core/api/records';

export interface AdminReportsApi {
  listReports: (status?: ReportStatus) => Promise<IncidentReport[]>;
  getReport: (id: string) => Promise<IncidentReportFile | null>;
  reportAction: (id: string, action: ReportAction, note?: string) => Promise<IncidentReport>;
  getReportAttachmentUrl: (path: string) => Promise<string>;
  stats: () => Promise<AdminStats>;
  closeBooking: (bookingId: string, happened: boolean, note: string) => Promise<unknown>;
}

export interface AdminProfessionalsApi {
  /** By professional id. */
  proReachability: (ids: readonly string[]) => Promise<Record<string, ProReachability>>;
  listProfessionals: (status?: ProfessionalStatus) => Promise<Professional[]>;
  searchProfessionals: (
    request: SearchRequest & { status?: ProfessionalStatus },
  ) => Promise<Page<Professional>>;
  getProfessional: (id: string) => Promise<AdminProfessionalFile | null>;
  /** The access is logged. */
  getDocumentUrl: (document: Pick<ProfessionalDocument, 'id' | 'storage_path'>) => Promise<string>;
  reviewProfessional: (
    id: string,
    action: ProfessionalAction,
    reason?: string,
  ) => Promise<Professional>;
  setPremiumEligibility: (id: string, eligible: boolean) => Promise<Professional>;
  reviewDocument: (id: string, approve: boolean, note?: string) => Promise<ProfessionalDocument>;
}

export interface AdminAccountsApi {
  listCustomers: () => Promise<Profile[]>;
  searchCustomers: (request: SearchRequest & { suspended?: boolean }) => Promise<Page<CustomerRow>>;
  liftSuspension: (
    userId: string,
    reason: string,
  ) => Promise<{ profile_lifted: boolean; professional_to_draft: boolean }>;
  setCustomerStatus: (userId: string, status: AccountStatus, reason?: string) => Promise<Profile>;
  setModerator: (userId: string, moderator: boolean) => Promise<Profile>;
  listStaffRequests: () => Promise<StaffRequestRow[]>;
  decideStaffRequest: (userId: string, approve: boolean, reason?: string) => Promise<StaffRequest>;
}

/** With an `id` a save updates that row. */
export interface AdminCatalogueApi {
  listCategories: () => Promise<Category[]>;
  saveCategory: (record: Partial<Category>) => Promise<Category>;
  listServices: () => Promise<Service[]>;
  saveService: (record: Partial<Service>) => Promise<Service>;
  listZones: () => Promise<Zone[]>;
  saveZone: (record: Partial<Zone>) => Promise<Zone>;
}

export interface AdminBookingsApi {
  listBookings: (status?: BookingStatus) => Promise<Booking[]>;
  searchBookings: (request: SearchRequest & { status?: BookingStatus }) => Promise<Page<Booking>>;
  getBooking: (id: string) => Promise<AdminBookingFile | null>;
  listAssignableProfessionals: (bookingId: string) => Promise<Professional[]>;
  assignProfessional: (
    bookingId: string,
    professionalId: string,
    note?: string,
  ) => Promise<Booking>;
  setBookingStatus: (bookingId: string, status: BookingStatus, note: string) => Promise<Booking>;
  listDisputes: () => Promise<AdminDisputeRow[]>;
  takeDispute: (id: string) => Promise<Dispute>;
  /** "uphold" resolves the dispute, any other decision dismisses it. */
  resolveDispute: (
    id: string,
    decision: string,
    outcome: DisputeOutcome,
    resolution: string,
  ) => Promise<Dispute>;
  proposeDisputeResolution: (
    id: string,
    decision: string,
    outcome: DisputeOutcome,
    note: string,
  ) => Promise<DisputeProposal>;
}

export interface AdminModerationApi {
  listReviews: (onlyReported: boolean) => Promise<Review[]>;
  /** "hide" hides, any other action publishes. */
  moderateReview: (id: string, action: string) => Promise<Review>;
  hideReviewReply: (id: string, reason?: string) => Promise<Review>;
  galleryQueue: () => Promise<GalleryQueueRow[]>;
  moderateGalleryPhoto: (
    id: string,
    publish: boolean,
    reason?: string | null,
  ) => Promise<GalleryPhoto>;
}

export interface AdminMoneyApi {
  listPromotions: () => Promise<Promotion[]>;
  savePromotion: (record: Partial<Promotion>) => Promise<Promotion>;
  listPayments: () => Promise<AdminPaymentRow[]>;
  confirmSettlement: (paymentId: string, reference: string, note?: string) => Promise<void>;
  correctPayment: (
    paymentId: string,
    amountCents: number,
    commissionCents: number,
    reason: string,
  ) => Promise<void>;
  revertCashDeclaration: (paymentId: string, reason: string) => Promise<void>;
  listCommissionRules: () => Promise<CommissionRule[]>;
  /** Without a category: the tier's default. */
  setCommissionRate: (
    tier: ServiceTier,
    categoryId: string | null,
    rateBps: number,
  ) => Promise<void>;
  listSettings: () => Promise<AppSetting[]>;
  updateSetting: (key: string, value: SettingValue) => Promise<void>;
  listAuditLogs: (limit?: number, action?: string) => Promise<AuditLogEntry[]>;
  exportRows: (entity: ExportEntity) => Promise<ExportRow[]>;
}

/** The back office. No screen of the app calls it. */
export interface AdminApi
  extends
    AdminReportsApi,
    AdminProfessionalsApi,
    AdminAccountsApi,
    AdminCatalogueApi,
    AdminBookingsApi,
    AdminModerationApi,
    AdminMoneyApi {}
