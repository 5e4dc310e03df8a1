import { createContext } from 'react';

export type PageScroll = (listener: () => void) => () => void;

/** Given by the screen's frame: tells each time its page has moved. Null outside of a scrolling one. */
export const PageScroll = createContext<PageScroll | null>(null);
