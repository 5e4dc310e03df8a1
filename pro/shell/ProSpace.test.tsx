import { screen, userEvent } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import { AuthContext } from '@/account/session';
import { api, setDemoUser } from '@/core/api/backend';
import { DEMO_IDS } from '@/core/demo/seed/demoAccounts';
import { ApiError } from '@/core/domain/errors';
import { renderInApp } from '@/tests/support/renderInApp';

import { ProSpace } from './ProSpace';

const mockBack = jest.fn();
const mockSetParams = jest.fn();
jest.mock('expo-router', () => ({
  router: { canGoBack: () => true, back: () => mockBack() },
  Stack: { Screen: () => null },
  useIsFocused: () => true,
  useLocalSearchParams: () => ({ tab: 'compte' }),
  useNavigation: () => ({ setParams: mockSetParams }),
}));

async function enter() {
  setDemoUser(DEMO_IDS.professional);
  const context = { ready: true, profile: await api.me() } as AuthContext;
  const Session = ({ children }: { children: ReactNode }) => (
    <AuthContext value={context}>{children}</AuthContext>
  );
  await renderInApp(
    <Session>
      <ProSpace />
    </Session>,
  );
}

afterEach(() => jest.restoreAllMocks());

it('waits to be asked before it reads a file again that it could not have', async () => {
  const read = jest.spyOn(api.pro, 'getDossier').mockRejectedValue(new ApiError('NETWORK'));
  await enter();
  await screen.findByText(/Pas de connexion internet/);
  const retry = screen.getByRole('button', { name: 'Réessayer' });
  expect(read).toHaveBeenCalledTimes(1);

  // The way out is there meanwhile.
  await userEvent.press(screen.getByRole('button', { name: 'Retour' }));
  expect(mockBack).toHaveBeenCalledTimes(1);

  read.mockRestore();
  await userEvent.press(retry);
  await screen.findByRole('tab', { name: 'Compte', selected: true });
});
