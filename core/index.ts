/**
 * The library's public face: one flat namespace for the rest of the app and its tests.
 * Nothing that it re-exports may import it, or constants would be undefined while it loads.
 */
export type * from '@/core/domain/types';
export * from '@/core/domain/bookingConstants';
export * from '@/core/domain/brand';
export * from '@/core/domain/errors';
export * from '@/core/domain/theme';
