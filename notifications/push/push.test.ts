import { api } from '@/core/api/backend';
import { phoneNotifications } from '@/platform/phoneNotifications';
import { plainStorage } from '@/platform/plainStorage';
import type { NotificationTapped } from '@/platform/types';

import { listenNotificationTaps } from './listenNotifications';
import * as registration from './registerForPush';
import { soundsInApp } from './requestSound';
import { tapExtras } from './tapExtras';
import { markTapHandled } from './tapMemory';
import { versionAtLeast } from './versionAtLeast';

jest.mock('@/core/domain/settings', () => {
  const { settings } = jest.requireActual<object & { settings: object }>('@/core/domain/settings');
  return { settings: { ...settings, pushProjectId: 'project' } };
});
jest.mock('@/core/api/backend', () => ({
  isSupabaseConfigured: true,
  supabase: null,
  api: { registerPushToken: jest.fn(), setPushTokenSound: jest.fn(async () => {}) },
}));

const id = '0B9C1F6E-1111-4222-8333-444455556666';

it.each([
  ['0.2.7', true],
  ['0.2.10', true],
  ['0.3', true],
  ['1.0.0-beta', true],
  ['0.2.7.1', true],
  ['0.2.6', false],
  ['0.2', false],
  ['', false],
  [null, false],
])('version %s has the request sound: %s', (version, expected) => {
  expect(versionAtLeast(version, '0.2.7')).toBe(expected);
  expect(soundsInApp('booking_requested', version)).toBe(expected);
  expect([soundsInApp('call_incoming', version), soundsInApp('booking_message', version)]).toEqual([
    true,
    false,
  ]);
});

it('reads only well-formed extras of a tapped notification', () => {
  const slot = { offer_id: id, service_id: id, day: '2026-05-04' };
  const read = tapExtras({ ...slot, slug: 'a-1', professional_id: '-'.repeat(36), client_id: id });
  expect(read).toMatchObject({ slug: 'a-1', professionalId: null, arrival: null });
  expect(read.waitlist).toEqual({ offerId: id, serviceId: id, day: '2026-05-04', salon: false });
  for (const bad of [{ day: '4 mai' }, { offer_id: id.slice(1) }, { service_id: undefined }]) {
    expect(tapExtras({ ...slot, ...bad }).waitlist).toBeNull();
  }
  const slugs = ['A', '-a', 'a-', 'a--b', 5].map((slug) => tapExtras({ slug }).slug);
  expect(slugs).toEqual([null, null, null, null, null]);
});

describe('registration', () => {
  const phone = jest.replaceProperty(phoneNotifications, 'isSupported', true);
  const allowed = jest.spyOn(phoneNotifications, 'isAllowed');
  const asked = jest.spyOn(phoneNotifications, 'allow');
  const token = jest.spyOn(phoneNotifications, 'pushToken');
  const saved = jest.mocked(api.registerPushToken);
  beforeEach(() => {
    phone.replaceValue(true);
    allowed.mockResolvedValue(true);
    asked.mockReset();
    token.mockResolvedValue('token');
    saved.mockResolvedValue();
  });

  const outcome = async (prompt?: boolean) => [
    await registration.registerForPush(prompt),
    registration.lastPushError,
  ];

  it('registers, and asks only when told to', async () => {
    expect(await outcome()).toEqual(['registered', null]);
    allowed.mockResolvedValue(false);
    expect(await outcome(false)).toEqual(['denied', null]);
    expect(asked).not.toHaveBeenCalled();
    asked.mockResolvedValue(true);
    expect(await outcome()).toEqual(['registered', null]);
  });

  it('says which step failed, with the system’s words', async () => {
    saved.mockRejectedValue(new Error('M'));
    expect(await outcome()).toEqual(['unavailable', 'enregistrement : M']);
    saved.mockRejectedValue({});
    expect(await outcome()).toEqual(['unavailable', 'enregistrement']);
    token.mockRejectedValue(new Error('no network'));
    expect(await outcome()).toEqual(['unavailable', 'jeton : no network']);
    allowed.mockRejectedValue(new Error(''));
    expect(await outcome()).toEqual(['unavailable', 'autorisation']);
    phone.replaceValue(false);
    expect(await outcome()).toEqual(['unavailable', 'appareil']);
  });
});

it('tells a launch tap once, also after a restart, and forgets the oldest', async () => {
  const launch: NotificationTapped = { id: 'launch', data: { type: 'x' }, action: 'default' };
  jest.spyOn(phoneNotifications, 'lastTap').mockResolvedValue(launch);
  const settle = () => new Promise((resolve) => setTimeout(resolve, 20));
  const start = async () => {
    const heard = jest.fn();
    const stop = listenNotificationTaps(heard);
    await settle();
    stop();
    return heard.mock.calls.length;
  };
  expect([await start(), await start()]).toEqual([1, 0]);
  await Promise.all(Array.from({ length: 20 }, (_, i) => markTapHandled(`tap ${i}`)));
  expect(await start()).toBe(1);
  await plainStorage.setItem('app.handledNotificationTaps', '{"broken":');
  expect([await start(), await start()]).toEqual([1, 0]);
});
