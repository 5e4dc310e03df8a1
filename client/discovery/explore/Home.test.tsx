import { act, screen, userEvent, waitFor } from '@testing-library/react-native';

import { AuthContext } from '@/account/session';
import { saveProfile } from '@/account/session/profileCache';
import { rawApi } from '@/core/api/backend';
import type { Profile } from '@/core/api/records';
import { ApiError } from '@/core/domain/errors';
import { plainStorage } from '@/platform/plainStorage';
import { SPACE_KEY } from '@/shell/ui/goBack';
import { renderInApp } from '@/tests/support/renderInApp';

import { Home } from './Home';
import { HomeAhead } from './HomeAhead';

const mockRouter = { push: jest.fn() };
// The phones' animations need their native side.
jest.mock('./searchMotion', () => jest.requireActual('./searchMotion.web'));
jest.mock('./SearchBlur', () => jest.requireActual('./SearchBlur.web'));
jest.mock('expo-router', () => ({
  useRouter: () => mockRouter,
  useIsFocused: () => true,
  useFocusEffect: jest.requireActual<typeof import('react')>('react').useEffect,
}));

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

const user = () => userEvent.setup({ advanceTimers: jest.advanceTimersByTime });
const guest = { profile: null, isDemo: true } as AuthContext;
const openHome = () =>
  renderInApp(
    <AuthContext value={guest}>
      <Home />
    </AuthContext>,
  );

it('does not take a broken connection for an empty city', async () => {
  const list = jest.spyOn(rawApi, 'listProListings').mockRejectedValue(new ApiError('NETWORK'));
  await openHome();
  const retry = await screen.findByRole('button', { name: 'Réessayer' });
  expect(screen.queryByText('Aucun professionnel disponible pour le moment.')).toBeNull();

  list.mockRestore();
  await user().press(retry);
  expect(await screen.findByRole('button', { name: /^Dépannage des Remparts/ })).toBeOnTheScreen();
});

it('has read its professionals by the time the account is known, unless another space opens', async () => {
  const list = jest.spyOn(rawApi, 'listProListings');
  const start = (ready: boolean) => (
    <AuthContext value={{ ...guest, isDemo: false, ready }}>
      <HomeAhead />
      {ready && <Home />}
    </AuthContext>
  );
  await plainStorage.setItem(SPACE_KEY, 'pro');
  saveProfile({ id: 'me', role: 'professional' } as Profile);
  const { unmount } = await renderInApp(start(false));
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(list).not.toHaveBeenCalled();
  await unmount();

  // A guest on the same phone.
  saveProfile(null);
  const { rerender } = await renderInApp(start(false));
  await waitFor(() => expect(list).toHaveBeenCalled());
  list.mockReturnValue(new Promise(() => {}));
  await rerender(start(true));
  expect(await screen.findByRole('button', { name: /^Dépannage des Remparts/ })).toBeOnTheScreen();
});

it('asks for a word once it is written, and keeps what was typed', async () => {
  const read = jest.spyOn(rawApi, 'listServices');
  await openHome();
  const field = screen.getByLabelText('Rechercher');
  await user().type(field, 'plom');
  await act(() => jest.advanceTimersByTimeAsync(300));
  const searches = read.mock.calls.flatMap(([filter]) => filter?.search ?? []);
  expect(searches).toEqual(['plom']);

  await user().press(screen.getByRole('button', { name: 'Plomberie, Catégorie' }));
  expect(mockRouter.push).toHaveBeenCalledWith(
    expect.objectContaining({
      pathname: '/category/[id]',
      params: expect.objectContaining({ name: 'Plomberie', mode: 'home' }),
    }),
  );
  expect(field.props.value).toBe('plom');
});
