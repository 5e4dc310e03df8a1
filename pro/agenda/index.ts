/** What other subjects use of this one. */
export * from './actions/answers';
export * from './actions/openBooking';
export * from './actions/requestReads';
export * from './actions/useProAction';
export * from './actions/useProCatalog';
export * from './actions/useProLang';
export * from './requests/minutesLeft';
export * from './requests/proScreensText';
export * from './requests/rejectReason';
export * from './requests/requestViews';
export * from './requests/RequestsScreen';
