/** What other subjects use of this one. */
export { compactDateTime, shortDateTime } from './cards/bookingDates';
export { catalogueQueries } from './cards/catalogueQueries';
export { useCatalogNames } from './cards/useCatalogNames';
export { LocationPicker, type LocationPickerProps, type PickerPoint } from './map/LocationPicker';
export { placeQueries } from './place/placeQueries';
export { useCity } from './place/useCity';
export { useZone } from './place/ZoneContext';
export { ZoneProvider } from './place/ZoneProvider';
export { readerLine } from './reader/readerLabels';
export { unreadText } from './reader/unreadText';
export { useRules, useSettings } from './settings/useSettings';

// Ready for use; no screen shows them yet.
export { OfferCard } from './cards/OfferCard';
export { ServiceCard } from './cards/ServiceCard';
