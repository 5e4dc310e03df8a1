interface KeyDown {
  key?: string;
  preventDefault: () => void;
}

const STEP_PX = 60;

const moves: Readonly<Record<string, readonly [x: number, y: number]>> = {
  ArrowLeft: [-STEP_PX, 0],
  ArrowRight: [STEP_PX, 0],
  ArrowUp: [0, -STEP_PX],
  ArrowDown: [0, STEP_PX],
};

const zooms: Readonly<Record<string, number>> = { '+': 1, '=': 1, '-': -1 };

/** The arrows move the map and the signs zoom. React Native's own types know no such events. */
export const mapKeys = (
  moveBy: (x: number, y: number) => void,
  zoomBy: (levels: number) => void,
): object => ({
  tabIndex: 0,
  onKeyDown: (event: KeyDown) => {
    const move = moves[event.key ?? ''];
    const levels = zooms[event.key ?? ''];
    if (!move && !levels) return;
    event.preventDefault();
    if (move) moveBy(...move);
    if (levels) zoomBy(levels);
  },
});
