import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

import { demoPicture } from './demoPicture';
import { demoPicture as inBrowser } from './demoPicture.web';

const site = join(__dirname, '../public');

it.each(readdirSync(join(site, 'demo')).map((file) => file.replace('.jpg', '')))(
  'shows the same "%s" on phones and in browsers',
  (name) => {
    const file = readFileSync(join(site, inBrowser(name)));
    expect(demoPicture(name)).toBe(`data:image/jpeg;base64,${file.toString('base64')}`);
  },
);
