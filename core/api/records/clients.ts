import type { BookingStatus } from '@/core/domain/types';

/** A client in the professional's book. */
export interface ProClientRecord {
  id: string;
  name: string;
  note: string | null;
  /** Has an account of the app. */
  from_kavo: boolean;
  visits: number;
  last_visit: string | null;
  next_visit: string | null;
  last_service: string | null;
}

export interface ClientVisit {
  kind: 'kavo' | 'appointment';
  id: string;
  start: string;
  end: string;
  service: string | null;
  status: BookingStatus | null;
  total_cents: number | null;
}

export interface ProClientDetail extends Pick<
  ProClientRecord,
  'id' | 'name' | 'note' | 'from_kavo'
> {
  created_at: string;
  /** Newest first. */
  history: ClientVisit[];
}

/** Whether a come-back message may be sent now. */
export interface RelanceStatus {
  can: boolean;
  /** The error code that forbids it. */
  reason: string | null;
  last_at: string | null;
  next_at: string | null;
}

export interface RelanceStats {
  sent: number;
  booked: number;
}
