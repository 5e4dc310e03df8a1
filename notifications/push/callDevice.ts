import { canRingWhenClosed, initNativeCalls } from '@/calls/bridge';
import { supabase } from '@/core/api/backend';
import { phoneNotifications } from '@/platform/phoneNotifications';

import { createCallDevice } from './createCallDevice';

async function ask(procedure: string, parameters: Record<string, unknown>): Promise<unknown> {
  const answer = await supabase?.rpc(procedure, parameters);
  if (answer?.error) throw new Error(answer.error.message);
  return answer?.data;
}

const device = createCallDevice({
  phoneToken: phoneNotifications.phoneToken,
  onPhoneToken: phoneNotifications.onPhoneToken,
  register: (token, pushToken) =>
    ask('register_call_device', {
      p_token: token,
      p_platform: 'android',
      p_expo_token: pushToken,
    }),
  unregister: async (token) => {
    await ask('unregister_call_device', { p_token: token });
  },
});

const canRing = Boolean(canRingWhenClosed && supabase);

/** Lets this phone ring for the signed-in user. The push token last given is remembered. */
export async function registerCallDevice(pushToken?: string | null): Promise<string> {
  if (!canRing) return 'skipped';
  initNativeCalls();
  return device.register(pushToken);
}

export const unregisterCallDevice = async (): Promise<void> => {
  if (canRing) await device.unregister();
};
