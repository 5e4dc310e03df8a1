import type { BookingSeries } from '@/core/api/records';
import type { RelanceTemplate } from '@/core/domain/relanceTemplates';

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
