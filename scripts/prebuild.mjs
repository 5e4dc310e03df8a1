// Makes both native projects in a folder of their own, which runs every config plugin.
import { cp, symlink } from 'node:fs/promises';
import { join, resolve } from 'node:path';

import { inTemporaryFolder } from './inTemporaryFolder.mjs';
import { runExpo } from './runExpo.mjs';

const needed = ['app.config.ts', 'package.json', 'tsconfig.json', 'assets'];

await inTemporaryFolder(async (folder) => {
  await Promise.all(needed.map((name) => cp(name, join(folder, name), { recursive: true })));
  await symlink(resolve('node_modules'), join(folder, 'node_modules'), 'junction');
  await runExpo(['prebuild', '--no-install'], { cwd: folder });
});
