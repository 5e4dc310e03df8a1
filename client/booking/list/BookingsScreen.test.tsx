import { fireEvent, screen, userEvent } from '@testing-library/react-native';

import { AuthContext } from '@/account/session';
import { api, setDemoUser } from '@/core/api/backend';
import type { BookingCardRow } from '@/core/api/records';
import { DEMO_IDS } from '@/core/demo/seed/demoAccounts';
import { ApiError } from '@/core/domain/errors';
import { renderInApp } from '@/tests/support/renderInApp';

import { BookingsScreen } from './BookingsScreen';

jest.mock('expo-router', () => ({
  useRouter: () => ({}),
  useFocusEffect: () => {},
}));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it('reads page after page, keeps what it has, and counts the missing reviews at the end', async () => {
  setDemoUser(DEMO_IDS.customer);
  const { rows } = await api.customer.listBookingsPage({ active: false, offset: 0, limit: 30 });
  const [toRate] = rows.filter((row) => row.status === 'completed' && row.has_review === false);
  const row = (n: number) => ({ ...toRate, id: `b${n}`, professional_name: `Pro ${n}` });
  const page = (first: number, more: boolean) => ({
    rows: [row(first), row(first + 1)] as BookingCardRow[],
    more,
  });

  const read = jest
    .spyOn(api.customer, 'listBookingsPage')
    .mockResolvedValueOnce({ rows: [], more: false })
    .mockResolvedValueOnce(page(1, true))
    .mockRejectedValueOnce(new ApiError('NETWORK'))
    // A booking that ended meanwhile moved the second one to the second page.
    .mockResolvedValueOnce(page(2, false));
  const user = userEvent.setup({ advanceTimers: jest.advanceTimersByTime });

  await renderInApp(
    <AuthContext value={{ profile: {} } as AuthContext}>
      <BookingsScreen />
    </AuthContext>,
  );
  await screen.findByText('Aucune réservation en cours.');
  await user.press(screen.getByRole('radio', { name: 'Terminés et annulés' }));
  await screen.findByText(/Pro 2/);
  await fireEvent(screen.getByText(/Pro 2/), 'endReached');

  const retry = await screen.findByRole('button', { name: 'Réessayer' });
  expect(screen.getByText(/Pro 2/)).toBeTruthy();
  expect(screen.queryByText(/votre avis$/)).toBeNull();
  await user.press(retry);
  await screen.findByText('3 rendez-vous attendent votre avis');
  expect(read).toHaveBeenLastCalledWith({ active: false, offset: 30, limit: 30 });
});
