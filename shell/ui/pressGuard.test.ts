import { createPressGuard } from './pressGuard';

const at = (since: number, goneAt = -Infinity) => ({ since, goneAt });
const spot = { x: 100, y: 400 };
const first = at(0);

it.each([
  ['the same control, which may mean something else by now', first, spot, 1300, false],
  ['what came up in its place', at(1050), spot, 1700, false],
  ['the same, after a look at it', at(1050), spot, 1900, true],
  ['what the first press moved there', at(0), spot, 1700, false],
  ['a neighbour', at(0), { x: 148, y: 400 }, 1200, true],
  ['what a slow answer has just put there', at(4900), spot, 5000, false],
  ['a control that has stood there for long', at(4900), spot, 6000, true],
])('%s: %j at %j, %d ms: %s', (_, second, place, now, isTaken) => {
  const isMeant = createPressGuard();
  isMeant(first, spot, 1000);
  expect(isMeant(second, place, now)).toBe(isTaken);
});

it('counts every press of a control that repeats', () => {
  const isMeant = createPressGuard();
  const taken = [1000, 1100, 1200, 1300].map((now) => isMeant(first, spot, now, true));
  expect(taken).toEqual([true, true, true, true]);
});

it('takes what stood below once the control above has been gone for a moment', () => {
  const isMeant = createPressGuard();
  isMeant(at(0, 5000), spot, 1000);
  expect(isMeant(at(0), spot, 5300)).toBe(false);
  expect(isMeant(at(0), spot, 5900)).toBe(true);
});

it('takes hammering for one gesture, however long it lasts', () => {
  const isMeant = createPressGuard();
  isMeant(first, spot, 1000);
  const dialog = at(1050);
  const taken = [1300, 1600, 1900, 2200, 2700].map((now) => isMeant(dialog, spot, now));
  expect(taken).toEqual([false, false, false, false, true]);
});
