/** Scrolls a strip of times to one of them. Right to left, offsets count from the other end. */
export function timesScrollX(
  index: number,
  pitch: number,
  leadIn: number,
  rtl: boolean,
  contentWidth: number,
  viewWidth: number,
): number {
  const x = Math.max(0, index * pitch - leadIn);
  return rtl ? Math.max(0, contentWidth - viewWidth - x) : x;
}
