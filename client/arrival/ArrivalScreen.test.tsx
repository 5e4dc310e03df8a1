import { act, screen, userEvent } from '@testing-library/react-native';

import { AuthContext } from '@/account/session';
import { rawApi } from '@/core/api/backend';
import type { SalonArrival } from '@/core/api/records';
import { ApiError } from '@/core/domain/errors';
import { renderInApp } from '@/tests/support/renderInApp';

import { ArrivalScreen } from './ArrivalScreen';

let mockIsFocused = true;
jest.mock('expo-router', () => ({
  router: { push: jest.fn(), replace: jest.fn() },
  Stack: { Screen: () => null },
  useIsFocused: () => mockIsFocused,
}));

const token = '0123456789abcdef01234567';

/** One salon's line, as its server keeps it. */
let line: (SalonArrival & { user: string | null })[];
let userId: string | null;
const salon = {
  ...rawApi.salon,
  arrivalInfo: jest.fn(async () => ({
    name: 'Salon Rose',
    salon_id: 'salon',
    is_staff: false,
    booking: null,
    members: [{ id: 'hajar', name: 'Hajar' }],
    arrival: line.find(({ user, status }) => user === userId && user && status !== 'over') ?? null,
  })),
  arrive: jest.fn(async (...[, , memberId, name]: Parameters<typeof rawApi.salon.arrive>) => {
    const arrival = {
      id: `00000000-0000-4000-8000-00000000000${line.length}`,
      status: 'waiting',
      member_name: memberId ? 'Hajar' : null,
      ahead: line.length,
      guest_key: name ? 'a'.repeat(32) : null,
      salon_id: 'salon',
      arrived_at: '2026-05-04T10:00:00Z',
      expires_at: '2026-05-04T13:00:00Z',
      user: userId,
    };
    line.push(arrival);
    return arrival;
  }),
  arrivalStatus: jest.fn(async (id: string) => {
    const found = line.find((arrival) => arrival.id === id);
    if (!found) throw new ApiError('NOT_FOUND');
    return { ...found };
  }),
  cancelArrival: jest.fn(async (id: string) => {
    line = line.filter((arrival) => arrival.id !== id);
  }),
};
beforeEach(() => {
  jest.useFakeTimers({ now: new Date('2026-05-04T10:00:00Z') });
  jest.clearAllMocks();
  jest.replaceProperty(rawApi, 'salon', salon);
  line = [];
  mockIsFocused = true;
});

const open = (who: string | null, slug = 'salon-rose') => {
  userId = who;
  const profile = who && { id: who };
  return renderInApp(
    <AuthContext value={{ profile, ready: true } as AuthContext}>
      <ArrivalScreen slug={slug} token={token} />
    </AuthContext>,
  );
};
const press = async (name: string) =>
  userEvent
    .setup({ advanceTimers: jest.advanceTimersByTime })
    .press(await screen.findByRole(/^Hajar/.test(name) ? 'radio' : 'button', { name }));
const type = async (name: string) =>
  userEvent
    .setup({ advanceTimers: jest.advanceTimersByTime })
    .type(await screen.findByLabelText('Votre prénom'), name);

it('keeps a guest’s one place in the line after they have registered', async () => {
  const guest = await open(null);
  await type(' Nadia  El ');
  await press('Je suis arrivé');
  await screen.findByText('Personne avant vous.');
  expect(salon.arrive.mock.calls[0]?.[3]).toBe('Nadia El');
  await guest.unmount();

  await open('nadia');
  await screen.findByText('Vous êtes en attente');
  expect(screen.queryByRole('button', { name: 'Je suis arrivé' })).toBeNull();
  await press('Je ne suis plus là');
  await screen.findByText('Votre arrivée est annulée.');
  expect(line).toEqual([]);
});

it('shows a client the place that was taken though its answer was lost', async () => {
  const arrive = salon.arrive.getMockImplementation();
  salon.arrive.mockImplementationOnce(async (...given) => {
    await arrive?.(...given);
    throw new Error('Network request failed');
  });
  await open('salma');
  await press('Hajar');
  await press('Je suis arrivé');
  await screen.findByText(/^Nous préviendrons Hajar dès la fin/);
  expect(line).toHaveLength(1);
});

it('leaves one salon for another', async () => {
  const first = await open(null);
  await type('Nadia');
  await press('Je suis arrivé');
  await screen.findByText('Vous êtes en attente');
  await first.unmount();

  await open(null, 'salon-vert');
  await type('Nadia');
  await press('Je suis arrivé');
  await screen.findByText('Vous êtes en attente');
  expect(salon.cancelArrival).toHaveBeenCalledTimes(1);
  expect(line).toHaveLength(1);
});

it('asks every 20 seconds while the client looks, until somebody comes', async () => {
  const view = await open('salma');
  await press('Je suis arrivé');
  await screen.findByText('Vous êtes en attente');
  const asks = async (ms: number) => {
    const before = salon.arrivalStatus.mock.calls.length;
    await act(() => jest.advanceTimersByTimeAsync(ms));
    return salon.arrivalStatus.mock.calls.length - before;
  };
  await asks(0);
  expect(await asks(60_000)).toBe(3);

  line = line.map((arrival) => ({ ...arrival, status: 'taken' }));
  await asks(20_000);
  await screen.findByText('C’est votre tour.');
  expect(screen.queryByRole('button', { name: 'Je ne suis plus là' })).toBeNull();
  expect(await asks(60_000)).toBe(0);
  await view.unmount();
});

it('offers the salon’s page in place of a code that is no longer valid', async () => {
  salon.arrivalInfo.mockRejectedValueOnce(new ApiError('ARRIVAL_LINK_INVALID'));
  await open(null);
  await screen.findByText(/^Ce code n’est plus valable/);
  expect(screen.getByRole('button', { name: 'Voir le salon' })).toBeOnTheScreen();
  expect(salon.arrivalInfo).toHaveBeenCalledTimes(1);
});
