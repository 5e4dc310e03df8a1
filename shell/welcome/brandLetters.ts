/** Strokes of the hand-drawn letters. Their lines are this wide, with round ends. */
export const LETTER_STROKE = 20;

/** The first letter of the wordmark, as on the app's icon. */
export const MARK_LETTER = 'M-3 9.2V89.2M39.2 38L-3 65M13 55.5L39.2 89.2';

export const WORDMARK_LETTERS = [
  'M11 9.2V89.2M53.2 38L11 65M27 55.5L53.2 89.2',
  'M119 38V89.2M119 63.6A21.5 25.6 0 1 1 76 63.6A21.5 25.6 0 1 1 119 63.6',
  'M143 38L161.5 89.2L180 38',
  'M200 63.6A21.5 25.6 0 1 1 243 63.6A21.5 25.6 0 1 1 200 63.6',
].join('');

export const WORDMARK_DOT = { cx: 270, cy: 87.2, r: 12 };
