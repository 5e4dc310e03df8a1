/** What other subjects may use of this one. Ready for use: no screen shows these cards yet. */
export { OfferCard } from './catalogue/OfferCard';
export { ServiceCard } from './catalogue/ServiceCard';
