/** The brand's two letters, in one box 164 wide and 73 high. */
export const MONOGRAM_LEFT_PATH = 'M0 0H17V29L48 0H72L35 33L76 73H52L23 44L17 50V73H0Z';
export const MONOGRAM_RIGHT_PATH = 'M84 0H103L124 50L145 0H164L133 73H115Z';
export const MONOGRAM_BOX = { width: 164, height: 73 };
