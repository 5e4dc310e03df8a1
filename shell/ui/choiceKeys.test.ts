/** @jest-environment jsdom */
import { watchChoiceKeys } from './choiceKeys';

const radio = (name: string, checked = false) =>
  `<div id="${name}" role="radio" tabindex="0" aria-checked="${checked}"></div>`;

const focused = () => document.activeElement?.id;
const press = (key: string) =>
  document.activeElement?.dispatchEvent(
    new KeyboardEvent('keydown', { key, bubbles: true, cancelable: true }),
  );
/** As a browser does: to the next element that Tab may reach. */
const tab = () => {
  press('Tab');
  const stops = [...document.querySelectorAll<HTMLElement>('[tabindex]')];
  const next = stops.indexOf(document.activeElement as HTMLElement) + 1;
  stops
    .slice(next)
    .find(({ tabIndex }) => tabIndex === 0)
    ?.focus();
  jest.runAllTimers();
};

it('makes a group of radio buttons one stop, with arrows inside', () => {
  jest.useFakeTimers();
  const listening = new AbortController();
  watchChoiceKeys(listening.signal);
  document.body.innerHTML = `
    <div id="before" tabindex="0"></div>
    <div role="radiogroup">${radio('a')}${radio('b', true)}${radio('c')}</div>
    <div id="after" tabindex="0"></div>`;
  const choose = jest.fn();
  document.getElementById('a')?.addEventListener('click', choose);

  document.getElementById('before')?.focus();
  const way = [tab, () => press('ArrowRight'), () => press('ArrowDown'), tab].map((step) => {
    step();
    if (focused() === 'a') press(' ');
    return focused();
  });
  expect(way).toEqual(['b', 'c', 'a', 'after']);
  expect(choose).toHaveBeenCalledTimes(1);
  listening.abort();
  jest.useRealTimers();
});
