/** The beginning of a text. Never half an emoji, which could neither be shown nor stored. */
export function cutText(text: string, length: number): string {
  return text.slice(0, length).replace(/[\ud800-\udbff]$/, '');
}
