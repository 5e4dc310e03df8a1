/** Amounts are typed in whole dirhams. */
export const digitsOnly = (text: string): string => text.replace(/[^0-9]/g, '');
