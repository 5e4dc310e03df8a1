import type { PageRequest } from '@/core/domain/paging';
import type { BookingStatus } from '@/core/domain/types';
import type { Profile, StaffRequest } from './account';
import type { BookingBundle, Payment, PaymentEvent } from './booking';
import type { GalleryPhoto, ProDossier, ProfessionalStatus } from './professional';
import type { Dispute, DisputeProposal, IncidentReport, IncidentReportEvent } from './reports';

export interface AuditLogEntry {
  id: number;
  admin_id: string;
  action: string;
  /** A table name. */
  entity_type: string;
  entity_id: string | null;
  details: Record<string, unknown>;
  created_at: string;
}

/** A page of a list, searched in its texts. */
export interface SearchRequest extends PageRequest {
  search?: string;
}

export interface IncidentReportFile {
  report: IncidentReport;
  events: IncidentReportEvent[];
}

export interface AdminStats {
  bookings_by_status: Partial<Record<BookingStatus, number>>;
  bookings_total: number;
  customers_total: number;
  professionals_total: number;
  professionals_approved: number;
  professionals_pending: number;
  open_disputes: number;
  reported_reviews: number;
  completed_volume_cents: number;
  cash_declared_volume_cents: number;
  commission_estimated_cents: number;
  commission_due_cents: number;
  commission_collected_cents: number;
  commission_on_hold_cents: number;
}

export interface AdminProfessionalFile extends ProDossier {
  profile: Profile | null;
}

export interface AdminBookingFile extends BookingBundle {
  /** For administrators only. */
  payment: Payment | null;
  payment_events: PaymentEvent[];
  customer: Profile | null;
}

export interface AdminDisputeRow extends Dispute {
  booking_reference: string;
  service_name: string;
  /** The newest one of a dispute that is still open. */
  proposal: DisputeProposal | null;
}

export interface AdminPaymentRow extends Payment {
  booking: {
    reference: string;
    service_name: string;
    status: BookingStatus;
    scheduled_start: string;
    professional_id: string;
  };
  professional_name: string;
}

export interface StaffRequestRow extends StaffRequest {
  profile: Pick<Profile, 'first_name' | 'last_name' | 'email' | 'phone'> | null;
}

export interface CustomerRow extends Profile {
  pro_status?: ProfessionalStatus | null;
}

export interface ProReachability {
  reachable: boolean;
  channels: unknown;
}

export interface GalleryQueueRow extends Pick<
  GalleryPhoto,
  | 'id'
  | 'professional_id'
  | 'storage_path'
  | 'caption'
  | 'status'
  | 'created_at'
  | 'reported_at'
  | 'report_reason'
> {
  display_name: string;
}

export type ReportAction = 'take' | 'note' | 'resolved' | 'dismissed' | 'reopened';
export type ProfessionalAction = 'approve' | 'reject' | 'suspend' | 'reactivate';
export type ExportEntity = 'bookings' | 'professionals' | 'customers' | 'payments' | 'services';
export type ExportRow = Record<string, unknown>;
