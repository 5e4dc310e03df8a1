export type * from './AdminApi';
export type * from './BackendApi';
export type * from './CustomerApi';
export type * from './MessagesApi';
export type * from './ProApi';
export type * from './SalonApi';
export type * from './TopLevelApi';
