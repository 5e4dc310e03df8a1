import { api, supabase } from '@/core/api/backend';
import type { SalonWalletLink } from '@/core/api/records';

export interface WalletLink {
  url: string;
  /** Missing when that could not be read. */
  loyaltyEnabled?: boolean;
  /** Why clients can't have the card yet: "loyalty_off", "wallet_closed" or none. */
  reason: string | null;
}

export interface WalletQrApi {
  link: () => Promise<WalletLink>;
  /** The printed code stops working. */
  renew: () => Promise<WalletLink>;
}

/** The link behind the salon's wallet code; null where no hosted service makes such cards. */
export const walletQrApi: WalletQrApi | null = supabase && {
  link: () => withLoyalty(api.salon.walletLink()),
  renew: () => withLoyalty(api.salon.renewWalletLink()),
};

async function withLoyalty(asked: Promise<SalonWalletLink>): Promise<WalletLink> {
  const { url, reason = null } = await asked;
  if (reason === 'loyalty_off') return { url, reason, loyaltyEnabled: false };
  const retention = await api.salon.retention().catch(() => undefined);
  return { url, reason, loyaltyEnabled: retention && (retention.loyalty?.enabled ?? false) };
}
