import type * as Package from 'expo-notifications';

import { isRealPhone } from './isRealPhone';
import { noNotifications } from './noNotifications';
import { optionalModule } from './optionalModule';
import type { NotificationTapped, PhoneNotifications, PushData } from './types';

const found = optionalModule(() => require('expo-notifications') as typeof Package);

export const phoneNotifications: PhoneNotifications = found ? through(found) : noNotifications;

function dataOf({ request }: Package.Notification): PushData {
  // Typed as always there, but a notification without data has none.
  return (request.content.data as PushData | null) ?? {};
}

function tapOf(response: Package.NotificationResponse): NotificationTapped {
  const { notification, actionIdentifier } = response;
  return {
    id: notification.request.identifier,
    data: dataOf(notification),
    action: actionIdentifier,
  };
}

function through(Notifications: typeof Package): PhoneNotifications {
  const { DEFAULT, HIGH, MAX } = Notifications.AndroidImportance;
  const importances = { default: DEFAULT, high: HIGH, max: MAX };
  return {
    isSupported: isRealPhone,

    setChannel: async (id, { name, importance, sound, vibration, isPublic }) => {
      await Notifications.setNotificationChannelAsync(id, {
        name,
        importance: importances[importance],
        // A channel whose sound is null is silent.
        ...(sound !== undefined && { sound }),
        ...(vibration && { vibrationPattern: [...vibration], enableVibrate: true }),
        ...(isPublic && {
          lockscreenVisibility: Notifications.AndroidNotificationVisibility.PUBLIC,
        }),
      });
    },
    setButtons: async (category, buttons) => {
      await Notifications.setNotificationCategoryAsync(
        category,
        buttons.map(({ id, title, opensApp, isDestructive = false }) => ({
          identifier: id,
          buttonTitle: title,
          options: { opensAppToForeground: opensApp, isDestructive },
        })),
      );
    },

    isAllowed: async () => (await Notifications.getPermissionsAsync()).granted,
    mayAsk: async () => (await Notifications.getPermissionsAsync()).canAskAgain,
    allow: async () => (await Notifications.requestPermissionsAsync()).granted,
    pushToken: async (projectId) => (await Notifications.getExpoPushTokenAsync({ projectId })).data,
    phoneToken: async () => {
      const { data } = await Notifications.getDevicePushTokenAsync();
      return typeof data === 'string' && data ? data : null;
    },
    onPhoneToken: (listener) => {
      const subscription = Notifications.addPushTokenListener(({ data }) => {
        if (typeof data === 'string' && data) listener(data);
      });
      return () => subscription.remove();
    },

    presentWith: (hasSound) =>
      Notifications.setNotificationHandler({
        handleNotification: async (notification) => ({
          shouldShowBanner: true,
          shouldShowList: true,
          shouldPlaySound: hasSound(dataOf(notification)),
          shouldSetBadge: false,
        }),
      }),
    onReceived: (listener) => {
      const subscription = Notifications.addNotificationReceivedListener((notification) =>
        listener(dataOf(notification)),
      );
      return () => subscription.remove();
    },
    lastTap: async () => {
      const response = Notifications.getLastNotificationResponse();
      return response && tapOf(response);
    },
    onTap: (listener) => {
      const subscription = Notifications.addNotificationResponseReceivedListener((response) =>
        listener(tapOf(response)),
      );
      return () => subscription.remove();
    },
    clear: async () => {
      Notifications.clearLastNotificationResponse();
      await Notifications.dismissAllNotificationsAsync();
    },
    runTaskOnPush: async (taskName) => {
      await Notifications.registerTaskAsync(taskName);
    },
  };
}
