/** What the screens of the professionals' space share. */
export * from './ProBookingAction';
export * from './proQueries';
export * from './proReads';
export * from './ProScreenProps';
export * from './safeFormat';
export * from './todayLocal';
export * from './useAlert';
export * from './useLang';
export * from './usePro';
export * from './useSave';
export * from './useServiceLabel';
