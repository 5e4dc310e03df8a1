import type { PaintPage } from './types';

/** Custom properties for the styles of `public/index.html`. */
export const paintPage: PaintPage = ({ background, text }) => {
  const { style } = document.documentElement;
  style.setProperty('--background', background);
  style.setProperty('--text', text);
};
