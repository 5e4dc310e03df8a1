import type { OnEscape } from './types';

export const onEscape: OnEscape = (handler) => {
  const listening = new AbortController();
  const listen = (event: KeyboardEvent) => {
    // Who writes with an input method closes its own list first.
    if (event.key === 'Escape' && !event.isComposing) handler();
  };
  // On its way down: a text field keeps its keys from coming up again.
  document.addEventListener('keydown', listen, { capture: true, signal: listening.signal });
  return () => listening.abort();
};
