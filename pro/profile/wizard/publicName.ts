const isLetter = (character: string): boolean =>
  character.toLowerCase() !== character.toUpperCase() || /[\u0600-\u06ff]/.test(character);

/** What clients call somebody who comes to them: the first name, and an initial. */
export function publicName(first: string, last: string): string {
  const initial = Array.from(last).find(isLetter);
  return initial ? `${first.trim()} ${initial.toUpperCase()}.` : first.trim();
}
