/** What other subjects use of this one. */
export { ArrivalLoyaltySlot } from './ArrivalLoyaltySlot';
