import type { OnEscape } from './types';

export const onEscape: OnEscape = (handler) => {
  const listen = (event: KeyboardEvent) => {
    if (event.key === 'Escape') handler();
  };
  document.addEventListener('keydown', listen);
  return () => document.removeEventListener('keydown', listen);
};
