import { screen, userEvent } from '@testing-library/react-native';
import { router } from 'expo-router';

import { plainStorage } from '@/platform/plainStorage';
import { WELCOME_SEEN_KEY } from '@/shell/root/firstScreen';
import { renderInApp } from '@/tests/support/renderInApp';

import { Welcome } from './Welcome';

jest.mock('expo-router', () => ({ router: { push: jest.fn(), replace: jest.fn() } }));

const press = (name: string) => userEvent.press(screen.getByRole('button', { name }));

it('offers an account on the last slide, and remembers who came in', async () => {
  await renderInApp(<Welcome />);
  expect(screen.queryByRole('button', { name: 'Retour' })).toBeNull();
  await press('Passer');
  expect(screen.getByLabelText('3 / 3')).toBeOnTheScreen();
  expect(screen.queryByRole('button', { name: 'Passer' })).toBeNull();
  expect(await plainStorage.getItem(WELCOME_SEEN_KEY)).toBeNull();

  await press('Créer un compte');
  expect(router.push).toHaveBeenCalledWith('/(auth)/sign-up');
  expect(await plainStorage.getItem(WELCOME_SEEN_KEY)).toBe('1');
});

it('lets people in when nothing can be stored', async () => {
  jest.spyOn(plainStorage, 'setItem').mockRejectedValueOnce(new Error('full'));
  await renderInApp(<Welcome />);
  await press('Continuer sans compte');
  expect(router.replace).toHaveBeenCalledWith('/(tabs)');
});
