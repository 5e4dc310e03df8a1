import type { LocationObject, LocationTaskOptions } from 'expo-location';

type Sharing = typeof import('./positionSharing');
type Names = typeof import('@/core/api/repeats/inOneName');
type Run = (event: { data: { locations: LocationObject[] }; error: Error | null }) => Promise<void>;

/** What a phone keeps while the app is not running. */
const mockPhone = {
  stored: new Map<string, string>(),
  options: undefined as LocationTaskOptions | undefined,
  isSwitchedOn: true,
  isAllowed: true,
  run: undefined as Run | undefined,
};
jest.mock('@/platform/plainStorage', () => ({
  plainStorage: {
    getItem: async (key: string) => mockPhone.stored.get(key) ?? null,
    setItem: async (key: string, value: string) => void mockPhone.stored.set(key, value),
    removeItem: async (key: string) => void mockPhone.stored.delete(key),
  },
}));
jest.mock('expo-task-manager', () => ({
  defineTask: (name: string, run: Run) => {
    if (name === 'kavo-trip-location') mockPhone.run = run;
  },
}));
jest.mock('expo-location', () => ({
  Accuracy: { High: 4 },
  ActivityType: { AutomotiveNavigation: 2 },
  hasServicesEnabledAsync: async () => mockPhone.isSwitchedOn,
  requestForegroundPermissionsAsync: async () => ({ granted: mockPhone.isAllowed }),
  getCurrentPositionAsync: async () => mockAt(0),
  hasStartedLocationUpdatesAsync: async () => mockPhone.options !== undefined,
  startLocationUpdatesAsync: async (_task: string, options: LocationTaskOptions) => {
    mockPhone.options = options;
  },
  stopLocationUpdatesAsync: async () => {
    if (!mockPhone.options) throw new Error('Task not found');
    mockPhone.options = undefined;
  },
}));

const mockServer = {
  session: {} as object | null,
  /** How each procedure answers; by default positions are taken. */
  answer: jest.fn(async (_name: string, _given: Record<string, unknown>): Promise<unknown> => true),
  routes: jest.fn(async (_name: string, _options: object) => ({})),
};
jest.mock('@/core/api/backend', () => ({
  supabase: {
    auth: { getSession: async () => ({ data: { session: mockServer.session }, error: null }) },
    functions: { invoke: (name: string, options: object) => mockServer.routes(name, options) },
    rpc: async (name: string, given: Record<string, unknown>) =>
      mockServer.answer(name, given).then(
        (data) => ({ data, error: null }),
        (error: Error) => ({ data: null, error }),
      ),
  },
}));
jest.mock('expo-router/entry', () => ({}));

const START = Date.parse('2026-05-04T09:30:00Z');
/** The phone's position, some seconds after the start. */
function mockAt(seconds: number): LocationObject {
  const coords = { latitude: 31.63 + seconds / 1e5, longitude: -8, accuracy: seconds ? 12 : null };
  return { coords, timestamp: START + seconds * 1000 } as LocationObject;
}

/** The phone starts the app without a screen, as it does for a position. */
function startApp(): Sharing {
  jest.resetModules();
  mockPhone.run = undefined;
  require('@/index');
  return require('./positionSharing') as Sharing;
}
const report = (...locations: LocationObject[]) =>
  mockPhone.run?.({ data: { locations }, error: null });
const settle = () => new Promise((resolve) => setTimeout(resolve, 0));
const sent = () =>
  mockServer.answer.mock.calls.map(([name, given]) => `${name} ${String(given.p_booking_id)}`);

let sharing: Sharing;
beforeEach(() => {
  Object.assign(mockPhone, { isSwitchedOn: true, isAllowed: true, options: undefined });
  mockPhone.stored.clear();
  mockServer.session = {};
  mockServer.answer.mockReset().mockResolvedValue(true);
  mockServer.routes.mockClear();
  sharing = startApp();
});

it('goes on after the app was ended, and stops when the server takes no more', async () => {
  mockPhone.stored.set('app.locale', 'ar');
  expect(await sharing.startSharing('trip')).toBe('ok');
  await settle();
  expect(mockPhone.options?.foregroundService?.notificationBody).toMatch(/الزبون/);
  expect(mockServer.answer).toHaveBeenLastCalledWith('pro_trip_position', {
    p_booking_id: 'trip',
    p_latitude: 31.63,
    p_longitude: -8,
    p_accuracy_m: null,
    p_recorded_at: '2026-05-04T09:30:00.000Z',
  });

  startApp();
  await report(mockAt(10), mockAt(20));
  expect(mockServer.answer).toHaveBeenLastCalledWith(
    'pro_trip_position',
    expect.objectContaining({ p_accuracy_m: 12, p_recorded_at: '2026-05-04T09:30:20.000Z' }),
  );
  mockServer.answer.mockRejectedValueOnce(new Error('Network request failed'));
  await report(mockAt(30));
  expect(mockPhone.options).toBeDefined();

  sharing = startApp();
  mockServer.answer.mockResolvedValue(null);
  await report(mockAt(40));
  expect([mockPhone.options, await sharing.activeSharing()]).toEqual([undefined, null]);
  await report(mockAt(50));
  expect(sent()).toHaveLength(4);
});

it.each([
  ['switched off', { isSwitchedOn: false }, 'unavailable'],
  ['refused', { isAllowed: false }, 'denied'],
])('shares nothing when the position is %s', async (_case, phone, answer) => {
  Object.assign(mockPhone, phone);
  expect(await sharing.startSharing('trip')).toBe(answer);
  expect([mockPhone.options, mockPhone.stored.size]).toEqual([undefined, 0]);
});

it('shares nothing for a way whose person has left while the phone asked', async () => {
  const { forgetDoubts } = require('@/core/api/repeats/inOneName') as Names;
  const started = sharing.startSharing('trip');
  forgetDoubts();
  await expect(started).rejects.toThrow('AUTH_REQUIRED');
  expect([mockPhone.options, mockPhone.stored.size]).toEqual([undefined, 0]);
});

it('stops at the next position of a phone whose user has been signed out', async () => {
  await sharing.startSharing('trip');
  await settle();
  mockServer.session = null;
  await report(mockAt(10));
  expect([mockPhone.options, sent()]).toEqual([undefined, ['pro_trip_position trip']]);
});

it('stops updates that were left running for nobody', async () => {
  await sharing.startSharing('trip');
  mockPhone.stored.clear();
  await report(mockAt(10));
  expect(mockPhone.options).toBeUndefined();
});

it.each([
  ['the next trip', 'second', 'customer'],
  ['the same trip, started again', 'first', 'professional'],
] as const)('keeps %s when the last one answers late', async (_what, next, role) => {
  await sharing.startSharing('first');
  await settle();
  let refuse = (_taken: boolean) => {};
  mockServer.answer.mockReturnValueOnce(new Promise((resolve) => (refuse = resolve)));
  const late = report(mockAt(10));
  await settle();
  await sharing.stopSharing('first');
  await sharing.startSharing(next, role);
  refuse(false);
  await late;
  expect([mockPhone.options !== undefined, await sharing.activeSharing()]).toEqual([true, next]);
  await report(mockAt(20));
  expect(sent().at(-1)).toBe(
    `${role === 'customer' ? 'client_trip_position' : 'pro_trip_position'} ${next}`,
  );
});

it('has the route computed from the first position, then every two minutes, never for a client', async () => {
  jest.spyOn(Date, 'now').mockReturnValue(START);
  await sharing.startSharing('trip');
  await settle();
  await report(mockAt(10));
  expect(mockServer.routes).toHaveBeenCalledTimes(1);
  jest.spyOn(Date, 'now').mockReturnValue(START + 120_000);
  mockServer.routes.mockRejectedValueOnce(new Error('No route'));
  await report(mockAt(120));
  await report(mockAt(130));
  expect(mockServer.routes.mock.calls).toEqual([
    ['trip-route', { body: { booking_id: 'trip' } }],
    ['trip-route', { body: { booking_id: 'trip' } }],
  ]);

  await sharing.startSharing('salon', 'customer');
  jest.spyOn(Date, 'now').mockReturnValue(START + 600_000);
  await report(mockAt(600));
  expect(mockServer.routes).toHaveBeenCalledTimes(2);
  jest.restoreAllMocks();
});

it.each([
  [{ stage: 'en_route', booking_status: 'accepted' }, true],
  [{ stage: 'en_route', booking_status: 'in_progress' }, false],
  [{ stage: 'arrived', booking_status: 'accepted' }, false],
  [new Error('Network request failed'), true],
])('when the server says %j of a phone that stands still, goes on: %s', async (trip, goesOn) => {
  await sharing.startSharing('trip');
  await settle();
  mockServer.answer.mockImplementationOnce(async () => {
    if (trip instanceof Error) throw trip;
    return trip;
  });
  await sharing.endSharingIfOver();
  expect(mockPhone.options !== undefined).toBe(goesOn);
});
