// Makes both native projects in a folder of their own, which runs every config plugin, and checks
// them against nativeFacts.mjs; `npm run prebuild -- --show` lists what they hold.
import { cp, symlink } from 'node:fs/promises';
import { join, resolve } from 'node:path';

import { inTemporaryFolder } from './inTemporaryFolder.mjs';
import { differences, FACT_SETTINGS } from './nativeFacts.mjs';
import { readNativeProjects } from './readNativeProjects.mjs';
import { runExpo } from './runExpo.mjs';

const needed = ['app.config.ts', 'package.json', 'tsconfig.json', 'assets', 'patches'];

await inTemporaryFolder(async (folder) => {
  await Promise.all(needed.map((name) => cp(name, join(folder, name), { recursive: true })));
  await symlink(resolve('node_modules'), join(folder, 'node_modules'), 'junction');
  await runExpo(['prebuild', '--no-install'], { cwd: folder, env: FACT_SETTINGS });

  const found = await readNativeProjects(folder);
  if (process.argv.includes('--show')) console.log(found);
  const wrong = differences(found);
  if (wrong.length > 0) {
    console.error(['The native projects differ from nativeFacts.mjs:', ...wrong].join('\n  '));
    process.exitCode = 1;
  }
});
