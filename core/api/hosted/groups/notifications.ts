import type { NotificationsApi } from '@/core/api/contract';
import type { AlertChannels, AppSetting } from '@/core/api/records';
import { isUnknownProcedure, type HostedFrame } from '../frame';
import { run } from '../run';

const MAX_NOTIFICATIONS = 100;

export const hostedNotifications = ({
  db,
  rpc,
  tell,
  rpcOr,
  uid,
}: HostedFrame): NotificationsApi => ({
  listNotifications: () =>
    run(
      db
        .from('notifications')
        .select()
        .order('created_at', { ascending: false })
        .limit(MAX_NOTIFICATIONS),
    ),
  markNotificationsRead: (ids) => tell('mark_notifications_read', { p_ids: ids }),

  getPublicSettings: async () => {
    const rows = await run<AppSetting[]>(
      db.from('app_settings').select('key,value').eq('is_public', true),
    );
    return Object.fromEntries(rows.map(({ key, value }) => [key, value]));
  },

  myAlertChannels: async () => {
    const channels = await rpc<Partial<AlertChannels> | null>('my_alert_channels');
    return {
      app: Boolean(channels?.app),
      web: Boolean(channels?.web),
      email: Boolean(channels?.email),
    };
  },

  registerPushToken: (token, platform) =>
    rpcOr(
      'register_push_token',
      { p_token: token, p_platform: platform },
      async () => {
        const row = { token, platform, user_id: await uid(), updated_at: new Date().toISOString() };
        await run(db.from('push_tokens').upsert(row));
      },
      (failure) =>
        isUnknownProcedure(failure) || failure.message?.includes('register_push_token') === true,
    ),
  setPushTokenSound: (token, sound) =>
    rpcOr('set_push_token_sound', { p_token: token, p_sound: sound }, async () => {}),
  unregisterPushToken: (token) => run(db.from('push_tokens').delete().eq('token', token)),
  saveWebPush: ({ endpoint, p256dh, auth }) =>
    tell('save_web_push', { p_endpoint: endpoint, p_p256dh: p256dh, p_auth: auth }),
});
