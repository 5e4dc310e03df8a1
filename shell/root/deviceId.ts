import { sessionStorage } from '@/core/api/sessionStorage';
import { randomBytes } from '@/platform/randomBytes';

export const DEVICE_ID_KEY = 'kavo.device.id';

const DEVICE_ID = /^[0-9a-f]{32}$/;

export const toHex = (bytes: Uint8Array): string =>
  Array.from(bytes, (byte) => byte.toString(16).padStart(2, '0')).join('');

let lookup: Promise<string> | null = null;

/** Names this installation to the backend, which keeps a guest's loyalty cards under it. */
export function getDeviceId(): Promise<string> {
  lookup ??= readOrMake().catch((error: unknown) => {
    lookup = null;
    throw error;
  });
  return lookup;
}

async function readOrMake(): Promise<string> {
  const stored = await sessionStorage.getItem(DEVICE_ID_KEY).catch(() => null);
  if (stored && DEVICE_ID.test(stored)) return stored;
  const id = toHex(randomBytes(16));
  await sessionStorage.setItem(DEVICE_ID_KEY, id);
  return id;
}
