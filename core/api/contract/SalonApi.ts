import type {
  AbsenceReminder,
  ActionLogEntry,
  ArrivalInfo,
  ArrivalLink,
  ClientCard,
  ClientDuplicate,
  FavoriteMemberCard,
  JoinAnswer,
  LoyaltyDashboard,
  MemberCard,
  OfferAllStatus,
  ReassignmentItem,
  SalonArrival,
  SalonArrivalRow,
  SalonClientInput,
  SalonClientRecord,
  SalonMediaKind,
  SalonMembership,
  SalonRetention,
  SalonStats,
  SalonVisitInput,
  SalonWalletLink,
  SalonWorkspace,
  TeamInvite,
  TeamMemberSettings,
  UploadFile,
  WalletThemeState,
} from '@/core/api/records';

/** `unknown` stands for an answer that nobody reads. */
export interface SalonTeamApi {
  /** The owner joins, or leaves, the own team. */
  workHere: (enabled: boolean) => Promise<unknown>;
  invite: () => Promise<TeamInvite>;
  join: (code: string) => Promise<JoinAnswer>;
  decide: (requestId: string, approve: boolean, memberId?: string | null) => Promise<unknown>;
  leave: (memberId: string) => Promise<unknown>;
  absence: (memberId: string, start: string, end: string) => Promise<unknown>;
  memberships: () => Promise<SalonMembership[]>;
  workspace: (salonId: string) => Promise<SalonWorkspace>;
  settings: (memberId: string, settings: TeamMemberSettings) => Promise<unknown>;
  memberCards: (salonId: string) => Promise<MemberCard[]>;
  favorites: () => Promise<string[]>;
  favorite: (memberId: string, enabled: boolean) => Promise<unknown>;
  favoriteCards: () => Promise<FavoriteMemberCard[]>;
  toReassign: () => Promise<ReassignmentItem[]>;
  /** At most 50, older than the entry `before`. */
  actionLog: (before?: ActionLogEntry['id'] | null) => Promise<ActionLogEntry[]>;
}

export interface SalonClientsApi {
  clients: (salonId: string) => Promise<SalonClientRecord[]>;
  client: (id: string) => Promise<SalonClientRecord>;
  saveClient: (id: string, input: SalonClientInput) => Promise<unknown>;
  saveVisit: (input: SalonVisitInput) => Promise<unknown>;
  mergeClients: (keepId: string, mergeId: string) => Promise<void>;
  duplicates: () => Promise<ClientDuplicate[]>;
  consent: (cardId: string, grant: boolean) => Promise<unknown>;
  preferences: (
    cardId: string,
    marketing: boolean,
    birthdayMonth: number | null,
    birthdayDay: number | null,
  ) => Promise<unknown>;
  stats: (days: number) => Promise<SalonStats>;
  uploadMedia: (
    clientId: string,
    ownerId: string,
    kind: SalonMediaKind,
    file: UploadFile,
    visitId?: string | null,
  ) => Promise<unknown>;
  /** Good for a minute. */
  mediaUrl: (path: string) => Promise<string>;
}

export interface SalonLoyaltyApi {
  loyalty: (salonId: string, target: number, reward: string, enabled: boolean) => Promise<unknown>;
  redeem: (clientId: string) => Promise<unknown>;
  myCards: () => Promise<ClientCard[]>;
  loyaltyNotifs: (cardId: string, on: boolean) => Promise<unknown>;
  retention: () => Promise<SalonRetention>;
  loyaltyDashboard: () => Promise<LoyaltyDashboard>;
  absenceGet: () => Promise<AbsenceReminder>;
  absenceSet: (days: number, enabled: boolean) => Promise<unknown>;
  offer: (clientId: string, body: string) => Promise<unknown>;
  offerAll: (body: string) => Promise<unknown>;
  offerStatus: () => Promise<OfferAllStatus>;
}

export interface SalonArrivalsApi {
  arrivalInfo: (slug: string, token: string) => Promise<ArrivalInfo>;
  arrive: (
    slug: string,
    token: string,
    memberId?: string | null,
    guestName?: string | null,
    deviceId?: string | null,
  ) => Promise<SalonArrival>;
  arrivalStatus: (arrivalId: string, guestKey?: string | null) => Promise<SalonArrival>;
  cancelArrival: (arrivalId: string, guestKey?: string | null) => Promise<void>;
  myArrival: () => Promise<unknown>;
  arrivals: () => Promise<SalonArrivalRow[]>;
  takeArrival: (arrivalId: string) => Promise<unknown>;
  arrivalLink: () => Promise<ArrivalLink>;
  renewArrivalLink: () => Promise<ArrivalLink>;
}

export interface SalonCardsApi {
  loyaltyCardOpen: (
    slug: string,
    token: string,
    deviceId?: string | null,
    name?: string | null,
  ) => Promise<ClientCard>;
  deviceCards: (deviceId: string) => Promise<unknown>;
  claimCards: (deviceId: string) => Promise<{ claimed: number; merged: number }>;
  claimCardCode: (code: string) => Promise<unknown>;
  walletPass: (cardId: string, deviceId?: string | null) => Promise<{ url: string }>;
  walletQrInfo: (slug: string, token: string) => Promise<unknown>;
  walletQrPass: (slug: string, token: string, deviceId?: string | null) => Promise<unknown>;
  walletQrClaimCode: (slug: string, token: string, deviceId: string) => Promise<unknown>;
  walletLink: () => Promise<SalonWalletLink>;
  renewWalletLink: () => Promise<SalonWalletLink>;
  walletThemes: () => Promise<WalletThemeState>;
  setWalletTheme: (themeId: number) => Promise<WalletThemeState>;
}

export interface SalonApi
  extends SalonTeamApi, SalonClientsApi, SalonLoyaltyApi, SalonArrivalsApi, SalonCardsApi {}
