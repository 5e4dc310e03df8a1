/**
 * All texts of the professionals' space. They load with it: the client's screens must not import
 * them, or a client's phone would read them at every start.
 */
export * from './accountText';
export * from './agenda';
export * from './durations';
export * from './layoutText';
export * from './myQr';
export * from './notifShown';
export * from './proText';
export * from '@/core/i18n/textTables';
