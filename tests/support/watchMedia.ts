import type { Page } from 'playwright-core';

/** Lets a journey look at what a page sends and hears, from the next page it opens. */
export async function watchMedia(page: Page) {
  await page.addInitScript({ path: `${__dirname}/watchMedia.page.js` });
  const ask = <Answer>(script: string) => page.evaluate<Answer>(`watched.${script}`);
  return {
    heardBytes: () => ask<number>('received("audio", "bytesReceived")'),
    seenFrames: () => ask<number>('received("video", "framesDecoded")'),
    /** Microphones and cameras that are still on. */
    openDevices: () => ask<number>('openDevices()'),
    refuseDevices: (isRefused = true) => ask<boolean>(`isRefused = ${isRefused}`),
    /** As when a phone loses its network. */
    loseConnection: () => ask<void>('connections.at(-1).close()'),
  };
}
