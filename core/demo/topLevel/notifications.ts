import type { NotificationsApi } from '@/core/api/contract';
import type { DemoFrame } from '../frame';
import { clone, iso } from '../store/rows';

const nothing = async (): Promise<void> => {};

export const demoNotifications = ({ store, currentUserId, user }: DemoFrame): NotificationsApi => ({
  listNotifications: async () => {
    store.sendRebookReminders();
    return clone(store.notifications.filter((row) => row.user_id === currentUserId()));
  },

  markNotificationsRead: async (ids) => {
    const { id } = user();
    const now = iso();
    for (const row of store.notifications) {
      if (row.user_id === id && (!ids || ids.includes(row.id))) row.read_at ??= now;
    }
  },

  getPublicSettings: async () =>
    Object.fromEntries(
      store.settings.filter((row) => row.is_public).map(({ key, value }) => [key, value]),
    ),

  myAlertChannels: async () => {
    user();
    return { app: false, web: false, email: true };
  },

  // There is no one to push to the phone.
  registerPushToken: nothing,
  setPushTokenSound: nothing,
  unregisterPushToken: nothing,
  saveWebPush: nothing,
});
