import type {
  ArrivalLink,
  AbsenceReminder,
  ClientCard,
  JoinRequest,
  LoyaltyProgram,
  SalonClientRecord,
  SalonMember,
  TeamInvite,
  TeamMember,
} from '@/core/api/records';

export type MemberSettings = Omit<SalonMember, keyof TeamMember>;

/** What the demo knows of salons beside the store's tables. */
interface SalonState {
  /** By client row. */
  preferences: Map<string, Pick<ClientCard, 'marketing' | 'birthday_month' | 'birthday_day'>>;
  /** By team member, laid over the defaults. */
  members: Map<string, Partial<MemberSettings>>;
  /** By client row, laid over the record that is made from it. */
  clients: Map<string, Partial<SalonClientRecord>>;
  /** By a client's visit: when it was first written. */
  visitsWritten: Map<string, string>;
  /** By salon: its one current invitation. */
  invites: Map<string, TeamInvite>;
  requests: (JoinRequest & { salon: string; user: string })[];
  /** By user: team members. */
  favorites: Map<string, string[]>;
  /** Client rows whose client allows photos. */
  consents: Set<string>;
  /** By salon. */
  rewards: Map<string, LoyaltyProgram>;
  /** By salon: when absent clients would be written to. */
  absences: Map<string, Pick<AbsenceReminder, 'days' | 'enabled'>>;
  /** By client row: visits already spent on rewards. */
  redeemed: Map<string, number>;
  /** By salon: its arrival link, once renewed. */
  arrivalLinks: Map<string, Pick<ArrivalLink, 'token' | 'renewed_at'>>;
}

export const createSalonState = (): SalonState => ({
  preferences: new Map(),
  members: new Map(),
  clients: new Map(),
  visitsWritten: new Map(),
  invites: new Map(),
  requests: [],
  favorites: new Map(),
  consents: new Set(),
  rewards: new Map(),
  absences: new Map(),
  redeemed: new Map(),
  arrivalLinks: new Map(),
});
