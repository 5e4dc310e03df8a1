/** What the root of the app is given of calls and notifications. */
import type { DeviceRegistration } from '@/account/session';
import {
  initNativeCalls,
  nativeCallAnswered,
  nativeCallInProgress,
  reloadBlocked,
} from '@/calls/bridge';
import {
  getPushToken,
  listenNotificationsReceived,
  listenNotificationTaps,
  presentNotifications,
  registerCallDevice,
  unregisterCallDevice,
} from '@/calls/push';
import { declineCall } from '@/calls/ring';
import {
  callTap,
  notificationRoute,
  openArrivalTap,
  openClientTap,
  openProTap,
} from '@/calls/taps';
import type { CallServices } from '@/shell/root/CallServices';

export { IncomingCall } from '@/calls/ring';

export const callServices: CallServices = {
  listenNotificationsReceived,
  listenNotificationTaps,
  notificationRoute,
  openProTap,
  openClientTap,
  openArrivalTap,
  callTap,
  declineCall,
  nativeCallAnswered,
  nativeCallInProgress,
  reloadBlocked,
};

export const device: DeviceRegistration = {
  getPushToken,
  registerCallDevice,
  unregisterCallDevice,
};

/** Before the first screen is drawn. */
export function startCalls(): void {
  presentNotifications();
  initNativeCalls();
}
