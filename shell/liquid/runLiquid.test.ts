import { FILL_MS, LATE_MS, liquidReady, LONGEST_WAIT_MS, runLiquid } from './runLiquid';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/** Plays a switch whose animations end when the test says so. */
function start({ wait = false } = {}) {
  const played = {
    go: jest.fn(),
    done: jest.fn(),
    fill: jest.fn<void, [() => void]>(),
    drain: jest.fn<void, [() => void]>(),
  };
  const giveUp = runLiquid({ direction: 'down', go: played.go, wait }, played, played.done);
  return {
    ...played,
    giveUp,
    endFill: () => played.fill.mock.lastCall?.[0](),
    endDrain: () => played.drain.mock.lastCall?.[0](),
  };
}

it('navigates under the cover and uncovers at once', () => {
  const { go, done, drain, endFill, endDrain } = start();
  expect(go).not.toHaveBeenCalled();
  endFill();
  expect([go, drain].map((step) => step.mock.calls.length)).toEqual([1, 1]);
  endDrain();
  jest.runAllTimers();
  expect([go, done].map((step) => step.mock.calls.length)).toEqual([1, 1]);
});

it('waits for the opened space, though not for long', () => {
  const early = start({ wait: true });
  liquidReady();
  early.endFill();
  expect(early.drain).not.toHaveBeenCalled();
  liquidReady();
  liquidReady();
  expect(early.drain).toHaveBeenCalledTimes(1);

  const silent = start({ wait: true });
  silent.endFill();
  jest.advanceTimersByTime(LONGEST_WAIT_MS - 1);
  expect(silent.drain).not.toHaveBeenCalled();
  jest.advanceTimersByTime(1);
  expect(silent.drain).toHaveBeenCalledTimes(1);
});

it('navigates and ends in a hidden tab, where no animation moves', () => {
  const { go, done } = start({ wait: true });
  jest.advanceTimersByTime(FILL_MS + LATE_MS);
  expect(go).toHaveBeenCalledTimes(1);
  jest.runAllTimers();
  expect(done).toHaveBeenCalledTimes(1);
});

it('drops the navigation of a switch that another one replaces', () => {
  const { go, giveUp, endFill } = start();
  giveUp();
  endFill();
  jest.runAllTimers();
  expect(go).not.toHaveBeenCalled();
});
