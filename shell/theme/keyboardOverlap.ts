/** By how much the keyboard covers a view's bottom, both measured from the top of the window. */
export function keyboardOverlap(viewBottom: number, keyboardTop: number): number {
  if (!Number.isFinite(viewBottom) || !Number.isFinite(keyboardTop) || keyboardTop <= 0) return 0;
  return Math.max(0, Math.round(viewBottom - keyboardTop));
}
