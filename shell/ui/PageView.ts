import { createContext, type RefObject } from 'react';
import type { ScrollView } from 'react-native';

/** Given by the screen's frame: the page itself, for `scrollToPart`. Null outside of a scrolling one. */
export const PageView = createContext<RefObject<ScrollView | null> | null>(null);
