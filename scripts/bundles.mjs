// Bundles both phone apps to the phone engine's bytecode, so that its compiler checks our code.
import { inTemporaryFolder } from './inTemporaryFolder.mjs';
import { runExpo } from './runExpo.mjs';

await inTemporaryFolder((folder) =>
  runExpo(['export', '--platform', 'android', '--platform', 'ios', '--output-dir', folder]),
);
