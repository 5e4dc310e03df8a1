import type { ProfileReportCategory } from '@/core/domain/profileReports';
import type { BookingStatus } from '@/core/domain/types';

export type DisputeCategory =
  'no_show' | 'quality' | 'price' | 'behavior' | 'damage' | 'payment' | 'other';

export type ReportStatus = 'open' | 'in_review' | 'resolved' | 'dismissed';

/** A claim that puts a booking in the status disputed. */
export interface Dispute {
  id: string;
  booking_id: string;
  opened_by: string;
  opened_by_role: 'customer' | 'professional';
  category: DisputeCategory;
  description: string;
  status: ReportStatus;
  previous_booking_status: BookingStatus;
  outcome: DisputeOutcome | null;
  resolution: string | null;
  resolved_at: string | null;
  created_at: string;
}

/** The booking's status once its dispute is closed. */
export type DisputeOutcome = 'completed' | 'cancelled';

/** A moderator's proposed resolution. */
export interface DisputeProposal {
  id: string;
  dispute_id: string;
  proposed_by: string;
  /** "uphold" resolves the dispute, any other value dismisses it. */
  decision: string;
  outcome: DisputeOutcome;
  note: string;
  created_at: string;
}

export type IncidentCategory = 'inappropriate' | 'safety' | 'no_show' | 'not_as_agreed' | 'other';

/** A report about a booking or, without `booking_id`, about a person's profile. */
export interface IncidentReport {
  id: string;
  reference: string;
  booking_id: string | null;
  /** Profile reports only: the account reported. */
  reported_id?: string;
  reporter_id: string;
  reporter_role: 'customer' | 'professional';
  professional_id: string | null;
  category: IncidentCategory | ProfileReportCategory;
  description: string;
  attachments: string[];
  status: ReportStatus;
  resolution: string | null;
  decided_by: string | null;
  decided_at: string | null;
  created_at: string;
  updated_at: string;
}

export interface IncidentReportEvent {
  id: number;
  report_id: string;
  actor_id: string;
  action: 'created' | 'taken' | 'note' | 'resolved' | 'dismissed' | 'reopened';
  note: string | null;
  created_at: string;
}

/** What the author of a report receives. */
export type ReportReceipt = Pick<
  IncidentReport,
  'id' | 'reference' | 'category' | 'status' | 'created_at'
>;
