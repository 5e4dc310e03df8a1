import { mkdtemp, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

/** Gives `work` a folder that is gone afterwards, whatever happens. */
export async function inTemporaryFolder(work) {
  const folder = await mkdtemp(join(tmpdir(), 'kavo-'));
  try {
    return await work(folder);
  } finally {
    await rm(folder, { recursive: true, force: true });
  }
}
