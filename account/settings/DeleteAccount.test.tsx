import { act, screen, userEvent } from '@testing-library/react-native';

import { AuthContext } from '@/account/session';
import { ApiError } from '@/core/domain/errors';
import { renderInApp } from '@/tests/support/renderInApp';

import { DeleteAccount } from './DeleteAccount';

const mockRouter = { replace: jest.fn() };
const mockApi = { canDeleteMyAccount: async () => true, deleteMyAccount: jest.fn() };
jest.mock('@/core/api/backend', () => ({
  get api() {
    return mockApi;
  },
}));
jest.mock('expo-router', () => ({ useRouter: () => mockRouter }));
const user = userEvent.setup({ advanceTimers: (ms) => jest.advanceTimersByTime(ms) });

it('leaves once the account is gone, whatever fails afterwards', async () => {
  jest.useFakeTimers();
  mockApi.deleteMyAccount.mockRejectedValueOnce(new ApiError('WRONG_PASSWORD'));
  const signOut = async () => {
    throw new ApiError('NETWORK');
  };
  await renderInApp(
    <AuthContext value={{ signOut: signOut as () => Promise<void> } as AuthContext}>
      <DeleteAccount profileId="me" />
    </AuthContext>,
  );
  const button = () => screen.getByRole('button', { name: 'Supprimer mon compte' });
  const press = async () => {
    await act(() => jest.advanceTimersByTimeAsync(1000));
    await user.press(button());
    await act(() => jest.advanceTimersByTimeAsync(0));
  };

  await user.type(screen.getByLabelText('Mot de passe'), 'secret');
  await user.type(screen.getByLabelText('Tapez SUPPRIMER pour confirmer'), 'supprime');
  expect(button()).toBeDisabled();
  await user.type(screen.getByLabelText('Tapez SUPPRIMER pour confirmer'), 'r ');

  await press();
  expect(screen.getByText('Mot de passe incorrect.')).toBeTruthy();
  expect(mockRouter.replace).not.toHaveBeenCalled();

  await press();
  expect(mockApi.deleteMyAccount).toHaveBeenLastCalledWith('secret');
  expect(mockRouter.replace).toHaveBeenCalledWith('/(tabs)');
  expect(screen.queryByText(/Connexion impossible/)).toBeNull();
  jest.useRealTimers();
});
