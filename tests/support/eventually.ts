import { LONGEST_WAIT_MS } from './openKavo';

/** Waits for what no page shows. */
export const eventually = async (isTrue: () => Promise<boolean>) => {
  const end = Date.now() + LONGEST_WAIT_MS;
  while (Date.now() < end) {
    if (await isTrue()) return;
    await new Promise((resolve) => setTimeout(resolve, 200));
  }
  throw new Error('It never came true');
};
