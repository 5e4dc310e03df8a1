import { Activity, useEffect, useState, type ReactNode } from 'react';

/** By then the first screen stands, and the code of the others is there. */
const WAIT_MS = 4000;
const DRAWING_MS = 2000;

export interface PreparedProps {
  /** Reads what the screen opens with. */
  read: () => Promise<unknown>;
  children: ReactNode;
}

/**
 * Draws a likely next screen once, out of sight and only while nothing else is to be drawn. Its
 * first opening is then as quick as any later one.
 */
export function Prepared({ read, children }: PreparedProps) {
  const [isDrawing, setDrawing] = useState(false);
  useEffect(() => {
    let timer = setTimeout(() => {
      void read().then(() => {
        setDrawing(true);
        timer = setTimeout(() => setDrawing(false), DRAWING_MS);
      });
    }, WAIT_MS);
    return () => clearTimeout(timer);
    // Once: what it was asked for first is as good as anything later.
    // oxlint-disable-next-line react/exhaustive-deps
  }, []);
  return isDrawing && <Activity mode="hidden">{children}</Activity>;
}
