export { noNotifications as phoneNotifications } from './noNotifications';
