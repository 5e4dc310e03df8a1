import { screen, userEvent } from '@testing-library/react-native';

import type { WalletThemeState } from '@/core/api/records';
import { ApiError } from '@/core/domain/errors';

import { renderAsSalon, standInSalon } from '../asSalon.fixture';
import { WalletDesignScreen } from './WalletDesignScreen';

afterEach(() => jest.restoreAllMocks());

const radio = (name: string) => screen.getByRole('radio', { name });
const saveButton = () => screen.getByRole('button', { name: 'Enregistrer' });

const open = async (state: WalletThemeState) => {
  const setWalletTheme = jest.fn(async (selected: number) => ({ ...state, selected }));
  standInSalon({ walletThemes: async () => state, setWalletTheme });
  await renderAsSalon(<WalletDesignScreen />, { isDemo: false });
  await screen.findByText('Design de la carte');
  return setWalletTheme;
};

it('keeps a refused design picked, and says which one clients now have', async () => {
  const set = await open({
    themes: [
      { id: 2, available: false },
      { id: 7, available: true },
      { id: 8, available: false },
    ],
    selected: 1,
    founder_number: 7,
  });
  expect(screen.getByText('Kavo Founder · N° 007')).toBeOnTheScreen();
  expect(screen.queryByRole('radio', { name: 'Ivoire et cuivre' })).toBeNull();
  expect(radio('Ivoire')).toBeDisabled();
  expect(radio('Beige et bleu')).toBeChecked();
  expect(saveButton()).toBeDisabled();

  set.mockRejectedValueOnce(new ApiError('WALLET_THEME_LOCKED'));
  await userEvent.press(radio('Prune et champagne'));
  await userEvent.press(saveButton());
  expect(await screen.findByText('Ce design n’est pas disponible.')).toBeOnTheScreen();
  expect(radio('Prune et champagne')).toBeChecked();

  await userEvent.press(saveButton());
  expect(await screen.findByText('Design enregistré.')).toBeOnTheScreen();
  expect(set.mock.calls).toEqual([[7], [7]]);
  expect(saveButton()).toBeDisabled();
  await userEvent.press(radio('Noir et or'));
  expect(screen.queryByText('Design enregistré.')).toBeNull();
});

it('shows no founder design without a founder number', async () => {
  await open({ themes: [{ id: 7, available: true }], selected: 7, founder_number: 0 });
  expect(screen.getAllByRole('radio')).toHaveLength(6);
  expect(screen.queryByRole('radio', { checked: true })).toBeNull();
  expect(saveButton()).toBeDisabled();
});

it('says that the demo shows no designs', async () => {
  await renderAsSalon(<WalletDesignScreen />);
  expect(await screen.findByText(/la démonstration ne montre pas les designs/)).toBeOnTheScreen();
});
