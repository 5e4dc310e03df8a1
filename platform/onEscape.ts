import type { OnEscape } from './types';

// Phones have their own ways back.
export const onEscape: OnEscape = () => () => {};
