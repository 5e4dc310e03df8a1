/** What other subjects use of this one. */
export { ProClientScreen } from './client/ProClientScreen';
export { ClientsScreen } from './clients/ClientsScreen';
export { TeamScreen } from './team/TeamScreen';
export { WalletDesignScreen } from './design/WalletDesignScreen';
export { JournalScreen } from './journal/JournalScreen';
export { LoyaltyScreen } from './loyalty/LoyaltyScreen';
