export type ArabicForm = 'few' | 'hundred' | 'many';

/** How an Arabic sentence about a number agrees with it, for counts that have no noun of their own. */
export function arForm(n: number): ArabicForm {
  const lastTwoDigits = n % 100;
  if (lastTwoDigits >= 3 && lastTwoDigits <= 10) return 'few';
  return n >= 100 && lastTwoDigits <= 2 ? 'hundred' : 'many';
}
