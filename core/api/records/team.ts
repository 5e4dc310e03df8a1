/** A person who works for a professional or a salon. */
export interface TeamMember {
  id: string;
  professional_id: string;
  name: string;
  is_active: boolean;
  created_at: string;
}

export interface TeamMemberInput {
  /** Absent for a new member. */
  id?: string;
  name: string;
  /** Absent counts as true: pass it when renaming, or an inactive member works again. */
  active?: boolean;
}

export interface WeeklyHours {
  /** 0 is Sunday. */
  day: number;
  start: string;
  end: string;
}

/** A member with the salon's settings for that person. */
export interface SalonMember extends TeamMember {
  /** The account linked to the card. */
  user_id: string | null;
  specialty: string;
  sort_order: number;
  can_view_clients: boolean;
  /** Null: the salon's hours. */
  weekly_hours: WeeklyHours[] | null;
  /** Empty: all services. */
  service_ids: string[];
}

export interface TeamMemberSettings {
  specialty: string;
  order: number;
  clients: boolean;
  hours: WeeklyHours[] | null;
  services: string[];
}

export interface TeamInvite {
  code: string;
  expires_at: string;
}

export interface JoinRequest {
  id: string;
  name: string;
  status: 'pending' | 'approved' | 'rejected';
}

/** A refused code is an answer, not a failure. */
export interface JoinAnswer {
  status?: JoinRequest['status'];
  error?: string;
}

export interface SalonMembership {
  salon_id: string;
  salon_name: string;
  name: string;
  /** Null while the request is pending. */
  member_id: string | null;
  status: 'pending' | 'active';
}

export interface WorkspaceAppointment {
  id: string;
  kind: 'kavo' | 'appointment' | 'block';
  name: string;
  service: string;
  start: string;
  end: string;
  member_id: string | null;
  /** The booking's status; "appointment" for an agenda entry. */
  status: string;
}

/** An owner sees everything, a member only what is planned with them. */
export interface SalonWorkspace {
  salon_id: string;
  salon_name: string;
  owner: boolean;
  members: SalonMember[];
  requests: JoinRequest[];
  appointments: WorkspaceAppointment[];
}

export interface MemberCard {
  id: string;
  name: string;
  specialty: string;
}

export interface FavoriteMemberCard extends MemberCard {
  salon_id: string;
  salon_name: string;
}

/** An appointment whose planned member is away or has left. */
export interface ReassignmentItem {
  id: string;
  start: string;
  service: string;
  client: string;
  member_name: string;
  /** "absence"; any other value: the member left the salon. */
  reason: string;
  status: string;
  /** Those free to take it. */
  candidates: { id: string; name: string }[];
}

export interface ActionLogEntry {
  id: string | number;
  action: string;
  details: Record<string, unknown>;
  at: string;
  actor: string | null;
}
