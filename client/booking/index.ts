/** What other subjects use of this one. */
export { bookingQueries } from './bookingQueries';
