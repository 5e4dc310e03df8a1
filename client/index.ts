/** What other subjects use of this one. */
export { LocationPicker, type LocationPickerProps, type PickerPoint } from './map/LocationPicker';
export { reverseGeocode } from './map/reverseGeocode';
export * from './place/locationMode';
export { placeQueries } from './place/placeQueries';
export { useCity, type ClientCity } from './place/useCity';
export { useShareLocation } from './place/useShareLocation';
export { useZone, type OriginPoint } from './place/ZoneContext';
export { ZoneProvider } from './place/ZoneProvider';
export * from './settings/readerLabels';
export { settingsQueries } from './settings/settingsQueries';
export { unreadText } from './settings/unreadText';
export { useRules, useSettings } from './settings/useSettings';
