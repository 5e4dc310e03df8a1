/** In whole percent; null when there is nothing to compare with. */
export const percentage = (part: number, whole: number): number | null =>
  whole === 0 ? null : Math.round((100 * part) / whole);
