// Bundles both phone apps to the phone engine's bytecode, so that its compiler checks our code.
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

import { inTemporaryFolder } from './inTemporaryFolder.mjs';
import { runExpo } from './runExpo.mjs';

/** The app starts without these, so nothing else would tell that they are not in it. */
const nativeParts = {
  RNCallKeep: 'calls in the phone’s own call screen',
  WebRTCModule: 'calls from phone to phone',
  RNCWebView: 'web pages inside a screen',
  ExpoPushTokenManager: 'notifications',
  ExpoTaskManager: 'calls and trips while the app is closed',
};

/** package.json leaves its native side out of the app: whoever asks for it would fail there. */
const leftOut = 'RNGestureHandlerModule';

/**
 * What the phones' script engine lacks: a package that uses it ends a screen. One that first looks
 * whether it is there may stay; take the name out then. The linter tells of our own code.
 */
const lacking = [
  'toSorted',
  'fromAsync',
  'FinalizationRegistry',
  'PluralRules',
  'ListFormat',
  'RelativeTimeFormat',
  'Segmenter',
  'DisplayNames',
];

await inTemporaryFolder(async (folder) => {
  await runExpo(['export', '--platform', 'android', '--platform', 'ios', '--output-dir', folder]);

  for (const platform of ['android', 'ios']) {
    const scripts = join(folder, '_expo/static/js', platform);
    const code = readdirSync(scripts).map((name) => readFileSync(join(scripts, name), 'latin1'));
    if (code.some((script) => script.includes(leftOut))) {
      console.error(`The ${platform} app uses ${leftOut}, which is left out of it`);
      process.exitCode = 1;
    }
    for (const name of lacking.filter((one) => code.some((script) => script.includes(one)))) {
      console.error(`The ${platform} app uses ${name}, which phones lack`);
      process.exitCode = 1;
    }
    for (const [name, use] of Object.entries(nativeParts)) {
      if (code.some((script) => script.includes(name))) continue;
      console.error(`The ${platform} app lacks ${name}: ${use}`);
      process.exitCode = 1;
    }
  }
});
