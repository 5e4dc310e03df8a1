import { screen, userEvent } from '@testing-library/react-native';

import { ApiError } from '@/core/domain/errors';
import { reloadApp } from '@/platform/reloadApp';
import { renderInApp } from '@/tests/support/renderInApp';

import { lazyScreen } from './lazyScreen';
import { T } from './T';

jest.mock('@/platform/reloadApp', () => ({ reloadApp: jest.fn(async () => {}) }));

it('tries again when asked, or loads the page anew where only that helps', async () => {
  const load = jest.fn().mockRejectedValue(new ApiError('APP_OUTDATED'));
  const Page = lazyScreen(load);
  const { unmount } = await renderInApp(<Page />);
  await userEvent.press(await screen.findByRole('button', { name: 'Recharger la page' }));
  expect(reloadApp).toHaveBeenCalledTimes(1);
  await unmount();

  load.mockRejectedValue(new ApiError('NETWORK'));
  await renderInApp(<Page />);
  load.mockResolvedValue(() => <T>Agenda</T>);
  await userEvent.press(await screen.findByRole('button', { name: 'Réessayer' }));
  expect(await screen.findByText('Agenda')).toBeOnTheScreen();
  expect(reloadApp).toHaveBeenCalledTimes(1);
});
