import type { ReactNode } from 'react';

/** A press anywhere on the label turns the switch in it, which a browser draws 20 points high. */
export const SwitchLabel = ({ children }: { children: ReactNode }) => (
  <label style={{ display: 'contents' }}>{children}</label>
);
