const TITLE_MIN = 4;
export const TITLE_MAX = 60;

/** As it is stored. */
export const cleanTitle = (text: string): string => text.replace(/\s+/g, ' ').trim();

export function isTitle(text: string): boolean {
  const { length } = cleanTitle(text);
  return length >= TITLE_MIN && length <= TITLE_MAX;
}
