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
export * from '@/core/domain/emergencyNumbers';
export * from '@/core/domain/errors';
export * from '@/core/domain/ids';
export * from '@/core/domain/openingWindows';
export * from '@/core/domain/paging';
export * from '@/core/domain/pricing';
export * from '@/core/domain/professionalKind';
export * from '@/core/domain/reliabilityText';
export * from '@/core/domain/slots';
export * from '@/core/domain/theme';
export * from '@/core/domain/zonedTime';
