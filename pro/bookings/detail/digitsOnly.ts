/** Amounts are typed in whole dirhams: a pasted "80,50" is 80, not 8050. */
export const digitsOnly = (text: string): string =>
  text.replace(/[.,]\d{0,2}\D*$/, '').replace(/[^0-9]/g, '');
