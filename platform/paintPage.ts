import { setBackgroundColorAsync } from 'expo-system-ui';

import type { PaintPage } from './types';

export const paintPage: PaintPage = ({ background }) => {
  setBackgroundColorAsync(background).catch(() => {
    // It shows only while the keyboard or a screen moves.
  });
};
