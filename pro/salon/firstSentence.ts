/** For the two parts of an `Empty`: a text is its title up to the first full stop. */
export function firstSentence(text: string): { title: string; body?: string } {
  const end = text.indexOf('. ');
  return end < 0 ? { title: text } : { title: text.slice(0, end + 1), body: text.slice(end + 2) };
}
