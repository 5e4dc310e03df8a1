import type { SalonRetention } from '@/core/api/records';

import type { WalletLink } from './walletQrApi';

/** Why clients can't have the wallet card yet; what could not be read gives no reason. */
export function walletNote(
  hasWallet: boolean,
  wallet: Pick<WalletLink, 'reason'> | undefined,
  retention: Pick<SalonRetention, 'loyalty'> | undefined,
): 'walletClosed' | 'loyaltyOff' | null {
  if (!hasWallet || wallet?.reason === 'wallet_closed') return 'walletClosed';
  const isOff = retention !== undefined && !retention.loyalty?.enabled;
  return wallet?.reason === 'loyalty_off' || isOff ? 'loyaltyOff' : null;
}
