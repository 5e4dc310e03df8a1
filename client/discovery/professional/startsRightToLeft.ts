const LETTER = /[\u0590-\u08FF]|\p{L}/u;

/** Whether the first letter is one of Hebrew, Arabic or a script near them. */
export const startsRightToLeft = (text: string): boolean => {
  const first = LETTER.exec(text)?.[0] ?? '';
  return first >= '\u0590' && first <= '\u08FF';
};
