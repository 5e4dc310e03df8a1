/** What the account needs of notifications and calls. They stand above it: `AuthProvider` is given them. */
export interface DeviceRegistration {
  /** A token, "denied" or "unavailable". */
  getPushToken: (ask: boolean) => Promise<string>;
  registerCallDevice: (pushToken: string | null) => Promise<unknown>;
  unregisterCallDevice: () => Promise<void>;
}

/** A device that receives neither. */
export const noDevice: DeviceRegistration = {
  getPushToken: async () => 'unavailable',
  registerCallDevice: async () => 'skipped',
  unregisterCallDevice: async () => {},
};

/** Never asks for the permission: that is up to a screen that says what it is for. */
export async function currentPushToken(device: DeviceRegistration): Promise<string | null> {
  const answer = await device.getPushToken(false);
  return answer === 'denied' || answer === 'unavailable' ? null : answer;
}
