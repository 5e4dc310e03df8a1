import { screen } from '@testing-library/react-native';

import { AuthContext } from '@/account/session';
import { renderInApp } from '@/tests/support/renderInApp';

import { AllServicesScreen } from './AllServicesScreen';

jest.mock('expo-router', () => ({ Stack: { Screen: () => null }, useRouter: jest.fn() }));

it('shows the least that somebody asks at the client’s home', async () => {
  await renderInApp(
    <AuthContext value={{ profile: null } as AuthContext}>
      <AllServicesScreen />
    </AuthContext>,
  );
  const row = await screen.findByRole('button', { name: 'Coupe homme, 30 min' });
  await screen.findAllByText(/Dès/);
  // The catalogue would allow 40 DH, but nobody offers it.
  expect(row).toHaveTextContent(/Dès 45\b/);
});
