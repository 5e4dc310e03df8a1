/** What other subjects use of this one. */
export { ProTripScreen } from './ProTripScreen';
