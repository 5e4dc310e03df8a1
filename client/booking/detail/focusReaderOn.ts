const READER_FOCUS_DELAY_MS = 450;

/** Moves the screen reader to what has just been opened, once it can be found there. */
export function focusReaderOn<Element>(
  find: () => Element | null | undefined,
  send: (element: Element, event: 'focus') => void,
  later: (callback: () => void, delayMs: number) => unknown = setTimeout,
): void {
  later(() => {
    const element = find();
    if (element) send(element, 'focus');
  }, READER_FOCUS_DELAY_MS);
}
