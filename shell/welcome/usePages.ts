import { useEffectEvent, useLayoutEffect, useRef, useState, type RefObject } from 'react';
import type { LayoutRectangle, ScrollView } from 'react-native';

/** For this long after a button was pressed, the pages that glide by are not where the user is. */
const GLIDE_MS = 500;

export interface Pages {
  index: number;
  goTo: (index: number) => void;
  /** For the scrolling list that lays the pages side by side, each as wide as itself. */
  list: RefObject<ScrollView | null>;
  size: { width: number; height: number };
  onLayout: (frame: LayoutRectangle) => void;
  /** A phone may know the pages' place only some time after it has drawn them. */
  onContentSizeChange: () => void;
  onScroll: (offset: number) => void;
}

/** `reversed` when the first page stands on the right. */
export function usePages(count: number, reversed: boolean): Pages {
  const [index, setIndex] = useState(0);
  const [size, setSize] = useState({ width: 0, height: 0 });
  const list = useRef<ScrollView>(null);
  const glidesUntil = useRef(0);
  const { width } = size;

  const place = (page: number) => (reversed ? count - 1 - page : page);
  const scrollTo = (page: number, animated: boolean) =>
    list.current?.scrollTo({ x: place(page) * width, animated });

  // At the start, and when the phone is turned.
  const showCurrentPage = useEffectEvent(() => scrollTo(index, false));
  useLayoutEffect(() => {
    if (width > 0) showCurrentPage();
  }, [width, reversed]);

  return {
    index,
    list,
    size,
    goTo: (next) => {
      glidesUntil.current = Date.now() + GLIDE_MS;
      setIndex(next);
      scrollTo(next, true);
    },
    onLayout: ({ width, height }) => setSize({ width, height }),
    onContentSizeChange: () => scrollTo(index, false),
    onScroll: (offset) => {
      if (!width || Date.now() < glidesUntil.current) return;
      const next = place(Math.round(offset / width));
      if (next !== index && next >= 0 && next < count) setIndex(next);
    },
  };
}
