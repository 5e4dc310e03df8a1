import type { AppActivity } from '@/platform/types';
import { followUpdates } from './useOtaUpdates';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it('restarts on a new version only when the user was really away, and never in a call', async () => {
  let tell = (_activity: AppActivity) => {};
  let isInCall = false;
  const reload = jest.fn(async () => {});
  followUpdates({
    updates: { isEnabled: true, download: async () => true },
    app: {
      current: () => 'active',
      subscribe: (listener) => {
        tell = listener;
        return () => {};
      },
    },
    reload,
    isReloadBlocked: () => isInCall,
  });
  await jest.advanceTimersByTimeAsync(0);

  const leaveFor = (minutes: number) => {
    tell('background');
    jest.advanceTimersByTime(minutes * 60_000);
    tell('active');
    return reload.mock.calls.length;
  };
  // Choosing a photo takes a minute, and leaves the app too.
  expect(leaveFor(1)).toBe(0);
  isInCall = true;
  expect(leaveFor(10)).toBe(0);
  isInCall = false;
  expect(leaveFor(10)).toBe(1);
});
