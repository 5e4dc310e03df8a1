/** A client who checked in at a salon. "waiting" and "notified" are active; "taken" is shown. */
export interface SalonArrival {
  id: string;
  status: string;
  /** Null: whoever is free first. */
  member_name: string | null;
  ahead: number;
  /** Proves a signed-out guest's ownership. */
  guest_key?: string | null;
  salon_id: string;
  arrived_at: string;
  expires_at: string;
}

/** An arrival as the salon's team sees it. */
export interface SalonArrivalRow extends Pick<
  SalonArrival,
  'id' | 'status' | 'member_name' | 'arrived_at' | 'salon_id'
> {
  display_name: string;
  service_name?: string | null;
  client_id?: string | null;
}

export interface ArrivalInfo {
  name: string;
  salon_id: string;
  is_staff: boolean;
  booking: { service_name: string; scheduled_start: string; member_name: string | null } | null;
  members: { id: string; name: string }[];
  arrival: SalonArrival | null;
}

export interface ArrivalLink {
  url: string;
  token: string;
  renewed_at: string;
}
