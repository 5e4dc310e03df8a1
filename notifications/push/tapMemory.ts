import { plainStorage } from '@/platform/plainStorage';

const TAP_MEMORY_KEY = 'app.handledNotificationTaps';
const REMEMBERED = 20;

/** The system tells of the last tap again at every start. Oldest first. */
async function handledTaps(): Promise<string[]> {
  try {
    const stored: unknown = JSON.parse((await plainStorage.getItem(TAP_MEMORY_KEY)) ?? '[]');
    return Array.isArray(stored) ? stored.filter((id) => typeof id === 'string') : [];
  } catch {
    return [];
  }
}

export const wasTapHandled = async (id: string): Promise<boolean> =>
  (await handledTaps()).includes(id);

let writing: Promise<void> = Promise.resolve();

/** One after the other, so that two taps at once are both remembered. */
export function markTapHandled(id: string): Promise<void> {
  writing = writing.then(async () => {
    const others = (await handledTaps()).filter((other) => other !== id);
    const kept = JSON.stringify([...others, id].slice(-REMEMBERED));
    // At worst the same screen opens once more after a restart.
    await plainStorage.setItem(TAP_MEMORY_KEY, kept).catch(() => {});
  });
  return writing;
}
