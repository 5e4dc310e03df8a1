/** What other subjects use of this one. */
export { ServiceRow } from './list/ServiceRow';
export { ServicesScreen } from './list/ServicesScreen';
