import { renderHook } from '@testing-library/react-native';

import { closeLeftCall } from './closeLeftCall';
import { useCallPage } from './useCallPage';

jest.mock('@/calls/service', () => ({ callService: null }));
jest.mock('./closeLeftCall', () => ({ closeLeftCall: jest.fn(), openCall: async () => null }));

it.each([
  ['the page has loaded', ['start', 'end'], 'call', true],
  ['the page may have placed a call while it loads', ['start'], null, true],
  ['another device may have answered meanwhile', ['start'], 'call', false],
  ['the page never came', ['start', 'failure', 'end'], null, false],
  ['there was no microphone for it', [], null, false],
] as const)('when the screen is left and %s', async (_, events, toAnswer, ends) => {
  jest.mocked(closeLeftCall).mockClear();
  const { result, unmount } = await renderHook(() => useCallPage('booking', toAnswer));
  for (const event of events) result.current.followLoad(event);
  await unmount();
  expect(jest.mocked(closeLeftCall).mock.calls).toHaveLength(ends ? 1 : 0);
});
