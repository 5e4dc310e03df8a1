/**
 * The library's public face: one flat namespace for the rest of the app and its tests.
 * Nothing that it re-exports may import it, or constants would be undefined while it loads.
 */
export type * from '@/core/domain/types';
export * from '@/core/domain/bookingConstants';
export * from '@/core/domain/bookingDeadlines';
export * from '@/core/domain/bookingRules';
export * from '@/core/domain/bookingStatus';
export * from '@/core/domain/brand';
export * from '@/core/domain/callSignals';
export * from '@/core/domain/catalog/catalogServiceName';
export * from '@/core/domain/catalogValidation';
export * from '@/core/domain/chatPhoto';
export * from '@/core/domain/cities';
export * from '@/core/domain/contactFold';
export * from '@/core/domain/contactGuard';
export * from '@/core/domain/emergencyNumbers';
export * from '@/core/domain/errors';
export * from '@/core/domain/geometry';
export * from '@/core/domain/ids';
export * from '@/core/domain/incomingCall';
export * from '@/core/domain/maskContacts';
export * from '@/core/domain/media';
export * from '@/core/domain/openingWindows';
export * from '@/core/domain/paging';
export * from '@/core/domain/peerPresence';
export * from '@/core/domain/phone';
export * from '@/core/domain/phoneLogin';
export * from '@/core/domain/phoneVerification';
export * from '@/core/domain/placeDetails';
export * from '@/core/domain/places';
export * from '@/core/domain/pricing';
export * from '@/core/domain/professionalKind';
export * from '@/core/domain/reliabilityText';
export * from '@/core/domain/reminders';
export * from '@/core/domain/salonPlaces';
export * from '@/core/domain/series';
export * from '@/core/domain/slots';
export * from '@/core/domain/slugs';
export * from '@/core/domain/team';
export * from '@/core/domain/theme';
export * from '@/core/domain/trips';
export * from '@/core/domain/uploads';
export * from '@/core/domain/validation';
export * from '@/core/domain/zonedTime';
