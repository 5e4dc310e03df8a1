import { createContext } from 'react';

/** Given by the screen's frame: keeps the page from scrolling under a control that follows a finger. */
export const PageHold = createContext<(isHeld: boolean) => void>(() => {});
