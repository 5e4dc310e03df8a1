/** What other subjects use of this one. */
export { ArrivalQrScreen } from './ArrivalQrScreen';
export { WalletQrScreen } from './WalletQrScreen';
