/** Notifications on this phone: being registered for them, and hearing of them. */
export { registerCallDevice, unregisterCallDevice } from './callDevice';
export {
  listenNotificationsReceived,
  listenNotificationTaps,
  presentNotifications,
} from './listenNotifications';
export {
  getPushToken,
  lastPushError,
  registerForPush,
  type PushRegistration,
} from './registerForPush';
