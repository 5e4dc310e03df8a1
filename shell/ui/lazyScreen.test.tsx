import { screen, userEvent } from '@testing-library/react-native';

import { renewPage } from '@/platform/renewPage';
import { renderInApp } from '@/tests/support/renderInApp';

import { lazyScreen } from './lazyScreen';
import { T } from './T';

jest.mock('@/platform/renewPage', () => ({ renewPage: jest.fn(async () => {}) }));

it('tries again when asked, and then with a fresh page', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  const load = jest.fn().mockRejectedValue(new Error('Requiring unknown module'));
  const Page = lazyScreen(load);
  await renderInApp(<Page />);
  const retry = () => screen.findByRole('button', { name: 'Réessayer' });
  await retry();
  expect(renewPage).not.toHaveBeenCalled();

  await userEvent.press(await retry());
  await retry();
  expect(renewPage).toHaveBeenCalledTimes(1);

  load.mockResolvedValue(() => <T>Agenda</T>);
  await userEvent.press(await retry());
  expect(await screen.findByText('Agenda')).toBeOnTheScreen();
});
