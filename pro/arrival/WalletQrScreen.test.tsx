import { screen, userEvent } from '@testing-library/react-native';

import { walletQrApi } from '@/pro/kit';
import { renderInApp } from '@/tests/support/renderInApp';

import { WalletQrScreen } from './WalletQrScreen';

jest.mock('expo-router', () => ({ Stack: { Screen: () => null } }));
// The demo makes no such cards.
jest.mock('@/pro/kit/walletQrApi', () => ({ walletQrApi: { link: jest.fn() } }));

it('asks again for a missing address, and warns while the salon’s programme is off', async () => {
  const link = jest.mocked(walletQrApi!.link);
  link.mockResolvedValueOnce({ url: '', reason: null });
  await renderInApp(<WalletQrScreen />);
  await screen.findByText('Impossible de charger le QR Wallet. Réessayez.');

  link.mockResolvedValue({ url: 'https://x', reason: 'loyalty_off', loyaltyEnabled: false });
  await userEvent.press(screen.getByRole('button', { name: 'Réessayer' }));
  await screen.findByText(/^Votre fidélité n’est pas activée/);
  expect(screen.getByLabelText('QR code de la carte de fidélité du salon')).toBeOnTheScreen();
});
