import { screen, userEvent } from '@testing-library/react-native';

import type { MessagesApi } from '@/core/api/contract';
import type { BlockStatus } from '@/core/api/records';
import { ApiError } from '@/core/domain/errors';
import { renderInApp } from '@/tests/support/renderInApp';

import { ProfileMenu } from './ProfileMenu';

const mockMessages = {
  accountBlockStatus: jest.fn<Promise<BlockStatus>, []>(),
  blockAccount: jest.fn<Promise<BlockStatus>, []>(),
  unblockAccount: jest.fn<Promise<BlockStatus>, []>(),
  reportProfile: jest.fn<Promise<object>, Parameters<MessagesApi['reportProfile']>>(),
};
jest.mock('@/core/api/backend', () => ({
  api: {
    get messages() {
      return mockMessages;
    },
  },
}));

const target = { kind: 'professional', id: 'p1' } as const;
const press = async (name: string) => userEvent.press(await screen.findByRole('button', { name }));

async function openMenu(status: BlockStatus) {
  mockMessages.accountBlockStatus.mockResolvedValue(status);
  await renderInApp(<ProfileMenu pro target={target} name="Karim" />);
  await press('Plus d’options');
}

it('keeps the question open when a block fails, and offers to unblock once it is done', async () => {
  await openMenu('none');
  await press('Bloquer Karim');
  mockMessages.blockAccount.mockRejectedValueOnce(new ApiError('NETWORK_ERROR'));
  await press('Bloquer');
  expect(await screen.findByRole('alert')).toBeOnTheScreen();

  mockMessages.blockAccount.mockResolvedValue('blocked_by_me');
  mockMessages.accountBlockStatus.mockResolvedValue('blocked_by_me');
  await press('Bloquer');
  expect(await screen.findByRole('button', { name: 'Débloquer' })).toBeOnTheScreen();
});

it('says that nothing stands between them only when the other has no block either', async () => {
  await openMenu('blocked_by_me');
  mockMessages.unblockAccount.mockResolvedValue('blocked');
  mockMessages.accountBlockStatus.mockResolvedValue('blocked');
  await userEvent.press(await screen.findByRole('button', { name: 'Débloquer' }));
  await screen.findByRole('button', { name: 'Signaler le profil' });
  expect(screen.queryByRole('button', { name: /loquer/ })).toBeNull();
  expect(screen.queryByText('Profil débloqué.')).toBeNull();
});

it('keeps a refused report to be corrected, also after the menu was closed', async () => {
  await openMenu('none');
  await press('Signaler le profil');
  const send = () => screen.getByRole('button', { name: 'Envoyer le signalement' });
  const details = () => screen.getByLabelText(/^Expliquez/);
  await userEvent.press(screen.getByRole('radio', { name: 'Sécurité' }));
  await userEvent.type(details(), '123456789   ');
  expect(send()).toBeDisabled();
  await userEvent.type(details(), '0');

  mockMessages.reportProfile.mockRejectedValueOnce(new ApiError('REPORT_ALREADY_OPEN'));
  await userEvent.press(send());
  expect(await screen.findByText(/déjà un signalement en cours/)).toBeOnTheScreen();
  await press('Annuler');
  await userEvent.press(screen.getAllByRole('button', { name: 'Fermer' }).at(-1)!);
  await press('Plus d’options');
  await press('Signaler le profil');
  expect(screen.queryByText(/déjà un signalement en cours/)).toBeNull();

  mockMessages.reportProfile.mockResolvedValue({});
  await userEvent.press(send());
  expect(await screen.findByText(/l’équipe Kavo va vérifier/)).toBeOnTheScreen();
  expect(mockMessages.reportProfile).toHaveBeenLastCalledWith(target, 'safety', '123456789   0');
});
