import { screen, userEvent } from '@testing-library/react-native';

import { AuthContext } from '@/account/session';
import { api, setDemoUser } from '@/core/api/backend';
import { DEMO_IDS } from '@/core/demo/seed/demoAccounts';
import { renderInApp } from '@/tests/support/renderInApp';

import { CategorySoon } from './CategorySoon';

const mockRouter = { push: jest.fn() };
jest.mock('expo-router', () => ({ useRouter: () => mockRouter }));

it('keeps the wish of a guest until they have signed in', async () => {
  const [category] = await api.listCategories();
  const registerForPush = jest.fn(async () => 'registered');
  const card = (profile: AuthContext['profile']) => (
    <AuthContext value={{ profile } as AuthContext}>
      <CategorySoon categoryId={category!.id} zoneId={null} registerForPush={registerForPush} />
    </AuthContext>
  );

  const view = await renderInApp(card(null));
  await userEvent.press(screen.getByRole('button', { name: 'Me prévenir' }));
  expect(mockRouter.push).toHaveBeenCalledWith('/(auth)/sign-in');

  setDemoUser(DEMO_IDS.customer);
  await view.rerender(card({ id: DEMO_IDS.customer } as AuthContext['profile']));
  await screen.findByText('C’est noté : nous vous prévenons dès l’arrivée du premier pro.');
  expect(registerForPush).toHaveBeenCalledTimes(1);

  await userEvent.press(screen.getByRole('button', { name: 'Ne plus me prévenir' }));
  await screen.findByRole('button', { name: 'Me prévenir' });
  expect(await api.customer.getCategoryAlert(category!.id)).toBe(false);
});
