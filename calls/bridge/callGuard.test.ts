import { createCallGuard } from './callGuard';

it('lets the app restart only when no call would be cut', () => {
  const guard = createCallGuard();
  expect([guard.reloadBlocked(false), guard.reloadBlocked(true)]).toEqual([false, true]);

  guard.markAnswered(1000);
  expect([30_999, 31_000].map((now) => guard.reloadBlocked(false, now))).toEqual([true, false]);

  guard.screenClosed();
  guard.screenOpened();
  guard.screenOpened();
  guard.screenClosed();
  expect(guard.reloadBlocked(false, 31_000)).toBe(true);
  guard.screenClosed();
  expect(guard.reloadBlocked(false, 31_000)).toBe(false);
});
