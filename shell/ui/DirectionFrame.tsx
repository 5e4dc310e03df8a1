import type { ReactNode } from 'react';

/** Phones turn the whole layout by themselves. */
export const DirectionFrame = ({ children }: { children: ReactNode }) => children;
