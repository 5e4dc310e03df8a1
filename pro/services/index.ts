/** What other subjects use of this one. */
export { ServicesScreen } from './list/ServicesScreen';
