/** A salon's stamp card. */
export interface LoyaltyProgram {
  enabled: boolean;
  /** Visits needed for the reward. */
  target: number;
  reward: string;
}

export interface SalonRetention {
  clients: number;
  returning: number;
  due: number;
  rewards: number;
  loyalty: LoyaltyProgram | null;
}

export interface LoyaltyDashboard {
  active_cards: number;
  visits_month: number;
  returned_clients: number;
  rewards_given: number;
  rewards_month: number;
  absence_sent_month: number;
  offers_sent_month: number;
}

export interface AbsenceReminder {
  days: number;
  enabled: boolean;
  sent_total: number;
  sent_month: number;
}

export interface OfferAllStatus {
  recipients: number;
  last_sent_at: string | null;
  next_allowed_at: string | null;
}

/** A client's card at one salon; it shares its id with the salon's record of the client. */
export interface ClientCard {
  id: string;
  name: string;
  client_number: number;
  salon_name: string;
  /** Allows private photos. */
  consent: boolean;
  /** Accepts the salon's offers. */
  marketing?: boolean;
  birthday_month?: number | null;
  birthday_day?: number | null;
  /** Null when the salon runs no programme. */
  loyalty: (LoyaltyProgram & { visits: number; redeemed: number }) | null;
  /** Held by a phone's device id and by no account. */
  anonymous?: boolean;
  wallet_available?: boolean;
  loyalty_notifs?: boolean | null;
}

/** What the server answers; `walletQrApi` makes a `WalletLink` of it. */
export interface SalonWalletLink {
  url: string;
  /** "loyalty_off", "wallet_closed" or none. */
  reason?: string | null;
}

/** Designs by the id of their `WalletTheme`. */
export interface WalletThemeState {
  themes: { id: number; available: boolean }[];
  selected: number;
  founder_number: number | null;
}
