import type { PhoneNotifications } from './types';

const stopNothing = () => {};
const unavailable = async () => {
  throw new Error('This device has no push token');
};

/** For a device without notifications of ours. */
export const noNotifications: PhoneNotifications = {
  isSupported: false,
  setChannel: async () => {},
  setButtons: async () => {},
  isAllowed: async () => false,
  mayAsk: async () => false,
  allow: async () => false,
  pushToken: unavailable,
  phoneToken: async () => null,
  onPhoneToken: () => stopNothing,
  presentWith: () => {},
  onReceived: () => stopNothing,
  lastTap: async () => null,
  onTap: () => stopNothing,
  clear: async () => {},
  runTaskOnPush: unavailable,
};
