import { screen, userEvent } from '@testing-library/react-native';

import { AuthContext } from '@/account/session';
import type { OfferWithService } from '@/core/api/records';
import { renderInApp } from '@/tests/support/renderInApp';

import { SalonTeam } from './SalonTeam';

const mockPush = jest.fn();
jest.mock('expo-router', () => ({ useRouter: () => ({ push: mockPush }) }));
jest.mock('@/core/api/backend', () => ({
  api: { salon: { memberCards: async () => [{ id: 'm1', name: 'Salma', specialty: '' }] } },
}));

it('lets a visitor book with a member, and asks to sign in for a favourite', async () => {
  const chosen = { id: 'o1', service_id: 's1' } as OfferWithService;
  await renderInApp(
    <AuthContext value={{ profile: null } as AuthContext}>
      <SalonTeam salon="salon" chosen={chosen} />
    </AuthContext>,
  );

  await userEvent.press(await screen.findByRole('button', { name: 'Réserver avec Salma' }));
  expect(mockPush).toHaveBeenLastCalledWith({
    pathname: '/booking/new',
    params: { offerId: 'o1', serviceId: 's1', mode: 'salon', memberId: 'm1' },
  });
  await userEvent.press(screen.getByRole('button', { name: 'Garder en favori' }));
  expect(mockPush).toHaveBeenLastCalledWith('/(auth)/sign-in');
});
