import { secureKeys, sessionStorage } from '@/core/api/sessionStorage';
import { withinTime } from '@/core/api/withinTime';
import { forgetCopies } from '@/platform/forgetCopies';
import { phoneNotifications } from '@/platform/phoneNotifications';
import { plainStorage } from '@/platform/plainStorage';

/** What is the phone's own, whoever uses it. All else counts as personal. */
const PHONE_SETTINGS = [
  'app.appearance',
  'app.directionReload',
  'app.handledNotificationTaps',
  'app.locale',
  'kavo.welcome.seen',
];

const LIMIT_MS = 3000;

const listeners = new Set<() => void>();

/** For what is kept in memory too. Answers how to stop. */
export function onOwnerForgotten(listener: () => void): () => void {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/** Removes all that somebody whose account is gone has left on this device. Never fails. */
export async function forgetOwner(ownerId: string | undefined): Promise<void> {
  listeners.forEach((listener) => listener());
  const work = [
    forgetStored(ownerId),
    ...Object.values(secureKeys).map((key) => sessionStorage.removeItem(key)),
    forgetCopies(),
    forgetPictures(),
    phoneNotifications.clear(),
  ];
  await withinTime(Promise.allSettled(work), LIMIT_MS).catch(() => {});
}

async function forgetStored(ownerId: string | undefined): Promise<void> {
  for (const key of await plainStorage.getAllKeys()) {
    // A key that names a person begins with them: someone else's unsent texts stay theirs.
    const person = /[0-9a-f-]{36}/i.exec(key)?.[0];
    const isTheirs = person === undefined || person === ownerId;
    if (isTheirs && !PHONE_SETTINGS.includes(key)) await plainStorage.removeItem(key);
  }
}

async function forgetPictures(): Promise<void> {
  const { Image } = await import('expo-image');
  await Promise.all([Image.clearMemoryCache(), Image.clearDiskCache()]);
}
