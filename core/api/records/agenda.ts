/** Time that the professional blocks, or an appointment taken outside the app. */
export interface AgendaBlock {
  id: string;
  professional_id: string;
  starts_at: string;
  ends_at: string;
  kind: 'block' | 'appointment';
  /** An appointment's is the client's name. */
  label: string;
  created_at: string;
  client_id?: string | null;
  /** A block without one closes the time for the whole team. */
  team_member_id?: string | null;
  service_id?: string | null;
  price_cents?: number | null;
  /** The client did not come. */
  no_show_at?: string | null;
}

export interface AgendaBlockInput {
  start: string;
  end: string;
  kind: AgendaBlock['kind'];
  label?: string;
  clientId?: string | null;
  teamMemberId?: string | null;
  serviceId?: string | null;
  priceCents?: number | null;
}

export interface ExtraProposal {
  bookingId: string;
  description: string;
  labourCents: number;
  partsCents: number;
  photoPaths: string[];
}
