import { execFileSync } from 'node:child_process';
import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { basename, extname, join } from 'node:path';

import plist from '@expo/plist';
import configPlugins from 'expo/config-plugins.js';

/**
 * What the native projects in `folder` hold, by the kinds of nativeFacts.mjs, each fact as the text
 * that stands there.
 */
export async function readNativeProjects(folder) {
  return {
    'Patched package': patchedPackages(folder),
    ...(await readAndroid(join(folder, 'android'))),
    ...readIphone(join(folder, 'ios')),
  };
}

const autolinking = createRequire(import.meta.url).resolve('expo/bin/autolinking');

function patchedPackages(folder) {
  const lists = ['android', 'apple'].map((platform) => {
    const args = [autolinking, 'resolve', '--platform', platform, '--json'];
    const answer = JSON.parse(execFileSync(process.execPath, args, { cwd: folder }));
    return answer.configuration?.buildFromSource ?? [];
  });
  return namesIn(join(folder, 'patches'))
    .map((file) => file.split('+').slice(0, -1).join('/'))
    .map((name) => (lists.every((list) => list.includes(name)) ? `${name} (from source)` : name));
}

async function readAndroid(folder) {
  const main = join(folder, 'app/src/main');
  const app = await readManifest(join(main, 'AndroidManifest.xml'));
  // Gradle adds what the packages ask for; a permission that the app blocks is taken out again.
  const packages = packagesIn(join(folder, '../node_modules'))
    .map((name) => join(name, 'android/src/main/AndroidManifest.xml'))
    .filter(existsSync);
  const manifests = [app, ...(await Promise.all(packages.map(readManifest)))];
  const [application] = app.application;

  return {
    'Android permission': permissionsOf(manifests),
    'Android service': manifests
      .flatMap((manifest) => manifest.application?.[0]?.service ?? [])
      .map(({ $ }) => [$['android:name'], $['android:foregroundServiceType']])
      .flatMap(([name, type]) => (type ? `${name.split('.').at(-1)} (${type})` : [])),
    'Android link': application.activity.flatMap(linksOf),
    'Android sound': namesIn(join(main, 'res/raw')),
    'Android setting': [
      ...namedValues(application.$),
      ...application.activity.flatMap(({ $ }) => namedValues($)),
      ...application['meta-data'].map(({ $ }) =>
        fact($['android:name'], $['android:value'] ?? $['android:resource']),
      ),
      ...readFileSync(join(folder, 'gradle.properties'), 'utf8')
        .split('\n')
        .filter((line) => /^[^#]/.test(line))
        .map((line) => line.replace('=', ' = ')),
    ],
  };
}

const fact = (name, value) =>
  `${name} = ${typeof value === 'string' ? value : JSON.stringify(value)}`;

const namedValues = (attributes) =>
  Object.entries(attributes).map(([name, value]) => fact(name.replace('android:', ''), value));

const namesIn = (folder) => (existsSync(folder) ? readdirSync(folder) : []);

const packagesIn = (folder) =>
  namesIn(folder).flatMap((name) =>
    name.startsWith('@') ? packagesIn(join(folder, name)) : [join(folder, name)],
  );

const readManifest = async (file) =>
  (await configPlugins.XML.readXMLAsync({ path: file })).manifest;

function permissionsOf(manifests) {
  const asked = manifests
    .flatMap((manifest) => manifest['uses-permission'] ?? [])
    .map(({ $ }) => ({
      name: $['android:name'].replace('android.permission.', ''),
      isBlocked: $['tools:node'] === 'remove',
    }));
  const blocked = asked.filter(({ isBlocked }) => isBlocked).map(({ name }) => name);
  return asked.map(({ name }) => name).filter((name) => !blocked.includes(name));
}

/** Every host with every path, as Android reads them. */
function linksOf(activity) {
  return (activity['intent-filter'] ?? []).flatMap(({ data = [] }) => {
    const each = (name) => data.flatMap(({ $ }) => $[`android:${name}`] ?? []);
    const paths = [...each('path'), ...each('pathPrefix').map((prefix) => `${prefix}…`)];
    const starts = each('host').map((host) => `https://${host}`);
    return starts.length > 0
      ? starts.flatMap((start) => paths.map((path) => start + path))
      : each('scheme').map((scheme) => `${scheme}://…`);
  });
}

function readIphone(folder) {
  const name = readdirSync(folder).find((each) => existsSync(join(folder, each, 'Info.plist')));
  const app = join(folder, name);
  const read = (file) => plist.default.parse(readFileSync(join(app, file), 'utf8'));
  const info = read('Info.plist');
  const entitlements = read(`${name}.entitlements`);
  const translations = readdirSync(join(app, 'Supporting'))
    .filter((each) => each.endsWith('.lproj'))
    .map((each) => ({
      language: basename(each, '.lproj'),
      text: readFileSync(join(app, 'Supporting', each, 'InfoPlist.strings'), 'utf8'),
    }));
  const inEachLanguage = (reason) => {
    const lacking = translations.filter(({ text }) => !text.includes(`${reason} = `));
    return lacking.length === 0
      ? reason
      : `${reason} (not in ${lacking.map(({ language }) => language).join(', ')})`;
  };

  return {
    'iPhone language': translations.map(({ language }) => language),
    'iPhone permission': Object.keys(info)
      .filter((name) => name.endsWith('UsageDescription'))
      .map(inEachLanguage),
    'iPhone background mode': info.UIBackgroundModes ?? [],
    'iPhone entitlement': Object.entries(entitlements).flatMap(([name, value]) =>
      [value].flat().map((one) => fact(name.replace('com.apple.developer.', ''), one)),
    ),
    'iPhone sound': namesIn(app).filter((file) => /^\.(wav|caf|aiff?)$/.test(extname(file))),
    'iPhone setting': Object.entries({ ...info, ...read('Supporting/Expo.plist') }).map(
      ([name, value]) => fact(name, value),
    ),
  };
}
