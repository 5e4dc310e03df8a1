import { secureKeys, sessionStorage } from '@/core/api/sessionStorage';
import { randomBytes } from '@/platform/randomBytes';

const DEVICE_ID = /^[0-9a-f]{32}$/;

export const toHex = (bytes: Uint8Array): string =>
  Array.from(bytes, (byte) => byte.toString(16).padStart(2, '0')).join('');

let lookup: Promise<string> | null = null;

/** Names this installation to the backend, which keeps a guest's loyalty cards under it. */
export function getDeviceId(): Promise<string> {
  // One at a time, lest two make one each. Not kept: a deleted account takes the name with it.
  lookup ??= readOrMake().finally(() => {
    lookup = null;
  });
  return lookup;
}

async function readOrMake(): Promise<string> {
  const stored = await sessionStorage.getItem(secureKeys.device).catch(() => null);
  if (stored && DEVICE_ID.test(stored)) return stored;
  const id = toHex(randomBytes(16));
  await sessionStorage.setItem(secureKeys.device, id);
  return id;
}
