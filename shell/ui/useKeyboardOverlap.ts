import { useEffect, useState, type RefObject } from 'react';
import { Keyboard, type View } from 'react-native';

import { keyboardOverlap } from '@/shell/theme';

/** How much of the view's bottom the on-screen keyboard covers now. */
export function useKeyboardOverlap(view: RefObject<View | null>): number {
  const [overlap, setOverlap] = useState(0);

  useEffect(() => {
    let frame = 0;
    const shown = Keyboard.addListener('keyboardDidShow', ({ endCoordinates }) => {
      cancelAnimationFrame(frame);
      // The system may still be resizing the window when it reports the keyboard.
      frame = requestAnimationFrame(() => {
        view.current?.measureInWindow((_x, top, _width, height) =>
          setOverlap(keyboardOverlap(top + height, endCoordinates.screenY)),
        );
      });
    });
    const hidden = Keyboard.addListener('keyboardDidHide', () => {
      cancelAnimationFrame(frame);
      setOverlap(0);
    });
    return () => {
      cancelAnimationFrame(frame);
      shown.remove();
      hidden.remove();
    };
  }, [view]);

  return overlap;
}
