import { secureKeys, sessionStorage } from '@/core/api/sessionStorage';
import { plainStorage } from '@/platform/plainStorage';
import { stored } from '@/platform/secureStorage.fixture';

import { forgetOwner } from './forgetOwner';

jest.mock('@/platform/secureStorage', () => jest.requireActual('@/platform/secureStorage.fixture'));

const me = '92d9db50-37ca-4473-894b-41ca8d0eb4f5';
const other = '0b8f1c52-7d1e-4f1a-9a57-0d6f2f3f9b11';
const booking = '5d2c7a34-1111-4222-8333-944455556666';

it('leaves the phone its settings, and other people their unsent texts', async () => {
  const kept = ['app.locale', 'kavo.welcome.seen', `kavo.chat-draft.${other}.${booking}`];
  const personal = [
    'app.place',
    'what the next feature stores',
    `kavo.chat-draft.${me}.${booking}`,
  ];
  for (const key of [...kept, ...personal]) await plainStorage.setItem(key, 'stored');
  for (const key of Object.values(secureKeys)) await sessionStorage.setItem(key, 'secret');

  await forgetOwner(me);
  expect([...(await plainStorage.getAllKeys())].sort()).toEqual(kept.sort());
  expect(stored.size).toBe(0);
});
