import type { OnWheel } from './types';

export const onWheel: OnWheel = (view, handler) => {
  const element = view as unknown as HTMLElement;
  const turn = (event: WheelEvent) => {
    event.preventDefault();
    // Some mice count in lines of text.
    handler(event.deltaMode === 0 ? event.deltaY : event.deltaY * 33);
  };
  // Through React the page would scroll too: its own wheel listeners cannot prevent that.
  element.addEventListener('wheel', turn, { passive: false });
  return () => element.removeEventListener('wheel', turn);
};
