import { act, fireEvent, screen } from '@testing-library/react-native';

import { AuthContext } from '@/account/session';
import { ApiError } from '@/core/domain/errors';
import { renderInApp } from '@/tests/support/renderInApp';

import { ProSwitchCard } from './ProSwitchCard';

const mockStatus = jest.fn();
const mockPush = jest.fn();
const mockDialog = jest.fn();
jest.mock('@/core/api/backend', () => ({ api: { myProStatus: () => mockStatus() } }));
jest.mock('@/platform/dialog', () => ({ showDialog: (request: unknown) => mockDialog(request) }));
jest.mock('@/pro/shell', () => ({ prepareProSpace: async () => {} }));
jest.mock('expo-router', () => ({
  router: { push: (to: unknown) => mockPush(to) },
  useNavigation: () => ({ isFocused: () => true }),
}));

const someone = { profile: { id: 'salma' } } as AuthContext;
const press = async (name: string) => {
  await fireEvent.press(await screen.findByRole('button', { name }));
  await act(() => jest.advanceTimersByTimeAsync(10));
};
const show = () =>
  renderInApp(
    <AuthContext value={someone}>
      <ProSwitchCard />
    </AuthContext>,
  );

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
});
afterEach(() => jest.useRealTimers());

it('does not invite a professional to apply when the network fails', async () => {
  mockStatus.mockRejectedValue(new ApiError('NETWORK'));
  await show();
  await press('Devenir professionnel');
  await screen.findByRole('alert');
  expect(mockDialog).not.toHaveBeenCalled();

  mockStatus.mockResolvedValue('approved');
  await press('Devenir professionnel');
  await screen.findByRole('button', { name: 'Passer à l’espace professionnel' });
  expect(mockPush).toHaveBeenCalledWith({ pathname: '/pro', params: { tab: 'compte' } });
});

it('asks who has no file, and changes nothing without a yes', async () => {
  mockStatus.mockResolvedValue(null);
  mockDialog.mockResolvedValue(false);
  await show();
  await press('Devenir professionnel');
  expect(mockDialog).toHaveBeenCalledTimes(1);
  expect(mockPush).not.toHaveBeenCalled();
});
