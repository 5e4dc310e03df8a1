/** What other subjects use of this one. */
export { TodayScreen } from './today/TodayScreen';
export { AgendaScreen } from './week/AgendaScreen';
export { ProNotifCard } from './notifications/ProNotifCard';
