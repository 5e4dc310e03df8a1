import type { ReactNode } from 'react';

/** On a phone the switch itself is as high as a finger needs. */
export const SwitchLabel = ({ children }: { children: ReactNode }) => children;
