import { screen, userEvent } from '@testing-library/react-native';
import { router } from 'expo-router';

import { rawApi } from '@/core/api/backend';
import type { SalonArrivalRow, SalonMembership } from '@/core/api/records';
import { ApiError } from '@/core/domain/errors';
import { renderInApp } from '@/tests/support/renderInApp';

import { arrivalPlace } from './arrivalPlace';
import { ArrivalsCard } from './ArrivalsCard';

const mockIsFocused = jest.fn(() => true);
jest.mock('expo-router', () => ({
  router: { push: jest.fn() },
  useNavigation: () => ({ isFocused: mockIsFocused }),
}));
jest.mock('@/account/session', () => ({ useAuth: () => ({ profile: { id: 'owner' } }) }));

const anArrival = (id: string, fields: Partial<SalonArrivalRow> = {}): SalonArrivalRow => ({
  id,
  status: 'waiting',
  display_name: id,
  member_name: null,
  client_id: `record-${id}`,
  salon_id: 'owner',
  arrived_at: '2026-05-04T08:05:00Z',
  ...fields,
});

beforeEach(() => jest.useFakeTimers());
const user = userEvent.setup({ advanceTimers: jest.advanceTimersByTime });

it('lets one member take a client, and tells the other one', async () => {
  let rows = [
    anArrival('Karim', { service_name: 'Coupe homme', member_name: 'Hajar' }),
    anArrival('Sara'),
    anArrival('Lina', { status: 'notified' }),
    anArrival('Omar', { status: 'taken' }),
  ];
  const salon = {
    ...rawApi.salon,
    arrivals: async () => rows,
    takeArrival: jest.fn(async (id: string) => {
      rows = rows.filter((row) => row.id !== id);
      if (id === 'Lina') throw new ApiError('ARRIVAL_TAKEN');
    }),
  };
  jest.replaceProperty(rawApi, 'salon', salon);

  await renderInApp(<ArrivalsCard isPro />);
  await screen.findByText(/\u2068Coupe homme\u2069 · Avec \u2068Hajar\u2069 · Arrivée 09:05$/);
  expect(screen.queryByText('Omar')).toBeNull();

  await user.press(screen.getByRole('button', { name: 'Je le prends · Karim' }));
  expect(router.push).toHaveBeenCalledWith({
    pathname: '/pro-espace/client/[id]',
    params: { id: 'record-Karim' },
  });

  // Another screen is in front by the time of the answer.
  mockIsFocused.mockReturnValueOnce(false);
  await user.press(screen.getByRole('button', { name: 'Je le prends · Sara' }));

  await user.press(screen.getByRole('button', { name: 'Je le prends · Lina' }));
  expect(screen.getByText('Un autre membre de l’équipe s’en occupe déjà.')).toBeOnTheScreen();
  expect(screen.queryByText('Lina')).toBeNull();
  expect(router.push).toHaveBeenCalledTimes(1);
});

it('opens no record over the screen that somebody went to meanwhile', async () => {
  let answer = () => {};
  const takeArrival = () => new Promise<void>((resolve) => (answer = resolve));
  const arrivals = async () => [anArrival('Karim')];
  jest.replaceProperty(rawApi, 'salon', { ...rawApi.salon, arrivals, takeArrival });
  jest.mocked(router.push).mockClear();

  await renderInApp(<ArrivalsCard isPro />);
  await user.press(await screen.findByRole('button', { name: 'Je le prends · Karim' }));
  await screen.unmount();
  answer();
  await jest.advanceTimersByTimeAsync(100);
  expect(router.push).not.toHaveBeenCalled();
});

const inSalon = (salon_id: string, status: SalonMembership['status'] = 'active') =>
  [{ salon_id, status }] as SalonMembership[];

it.each([
  ['the owner', true, [], 'pro-client'],
  ['the owner, who works there too', true, inSalon('owner'), 'pro-client'],
  ['a professional in another one’s team', true, inSalon('salon'), 'member-client'],
  ['one who only asked to join', true, inSalon('salon', 'pending'), 'pro-client'],
  ['a team member', false, inSalon('salon'), 'member-client'],
])('opens the record that belongs to %s', (_, isPro, joined, kind) => {
  const salonId = joined[0]?.salon_id ?? 'salon';
  const place = arrivalPlace({ clientId: 'c', salonId }, { id: 'owner', isPro }, joined);
  expect(place).toEqual({ kind, id: 'c' });
});
