import { screen, userEvent, waitFor } from '@testing-library/react-native';
import { useQueryClient } from '@tanstack/react-query';
import { Text } from 'react-native';

import { AuthContext } from '@/account/session';
import { api, setDemoUser } from '@/core/api/backend';
import type { Profile } from '@/core/api/records';
import { DEMO_IDS } from '@/core/demo/seed/demoAccounts';
import { ApiError } from '@/core/domain/errors';
import { renderInApp } from '@/tests/support/renderInApp';

import { GalleryScreen } from './GalleryScreen';

jest.mock('expo-router', () => ({ Stack: { Screen: () => null }, router: { push: jest.fn() } }));

const { pro } = api;

function Page() {
  const queryClient = useQueryClient();
  return (
    <>
      <Text onPress={() => void queryClient.invalidateQueries()}>Read again</Text>
      <GalleryScreen />
    </>
  );
}

const open = (profile: Profile | null) =>
  renderInApp(
    <AuthContext value={{ ready: true, profile } as AuthContext}>
      <Page />
    </AuthContext>,
  );

const captions = () =>
  screen.getAllByLabelText(/^Légende/).map(({ props }) => props.value as string);

it('moves photos one step at a time, and keeps a caption while the list can’t be read', async () => {
  setDemoUser(DEMO_IDS.professional);
  for (const caption of ['Un', 'Deux']) {
    await pro.addGalleryPhoto(new Uint8Array([0xff, 0xd8]), caption);
  }
  await open(await api.me());
  await screen.findByDisplayValue('Deux');
  const [, first, ...rest] = captions();
  expect(rest).toEqual(['Un', 'Deux']);

  const ups = screen.getAllByRole('button', { name: 'Monter' });
  await userEvent.press(ups[2]!);
  await waitFor(() => expect(captions().slice(1)).toEqual([first, 'Deux', 'Un']));

  await userEvent.type(screen.getByDisplayValue('Un'), 'e cuisine');
  jest.spyOn(pro, 'listMyGallery').mockRejectedValueOnce(new ApiError('NETWORK'));
  await userEvent.press(screen.getByText('Read again'));
  expect(await screen.findByText(/^Connexion impossible/)).toBeOnTheScreen();
  await userEvent.press(screen.getByRole('button', { name: 'Enregistrer' }));
  await waitFor(() => expect(screen.queryByRole('button', { name: 'Enregistrer' })).toBeNull());
  expect((await pro.listMyGallery()).at(-1)?.caption).toBe('Une cuisine');
});

it('asks nothing for a guest', async () => {
  const list = jest.spyOn(pro, 'listMyGallery');
  list.mockClear();
  await open(null);
  expect(await screen.findByText('Aucune photo pour l’instant.')).toBeOnTheScreen();
  expect(list).not.toHaveBeenCalled();
});
