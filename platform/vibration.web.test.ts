import { stopVibration, vibrate } from './vibration.web';

it('buzzes again and again, as a phone does, until it is stopped', () => {
  jest.useFakeTimers();
  const buzz = jest.fn();
  Object.assign(globalThis, { navigator: { vibrate: buzz } });
  vibrate([0, 600, 900], true);
  jest.advanceTimersByTime(3000);
  expect(buzz.mock.calls).toEqual([[[600, 900]], [[600, 900]], [[600, 900]]]);
  stopVibration();
  jest.advanceTimersByTime(3000);
  expect(buzz).toHaveBeenCalledTimes(4);
  expect(buzz).toHaveBeenLastCalledWith(0);
});
