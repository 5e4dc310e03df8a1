/**
 * One frame of the liquid that covers a switch between the client and the pro space, as drawing
 * paths. Everything here runs on the UI thread: a function must stand above those that call it.
 */

const SAMPLES = 64;
/** A thinner band has no room for its rim and highlights. */
const LIT_THICKNESS = 30;

interface Drip {
  /** A share of the width. */
  position: number;
  /** The fill at which it starts to grow. */
  delay: number;
  speed: number;
  width: number;
}

const DRIPS: readonly Drip[] = [
  { position: 0.07, delay: 0.1, speed: 0.9, width: 16 },
  { position: 0.2, delay: 0.32, speed: 0.55, width: 11 },
  { position: 0.33, delay: 0.04, speed: 1.15, width: 22 },
  { position: 0.47, delay: 0.24, speed: 0.7, width: 13 },
  { position: 0.6, delay: 0.12, speed: 1, width: 19 },
  { position: 0.72, delay: 0.38, speed: 0.5, width: 10 },
  { position: 0.84, delay: 0.07, speed: 0.95, width: 17 },
  { position: 0.96, delay: 0.28, speed: 0.65, width: 12 },
];

/** Drops that fall ahead of the front. */
const FREE = [
  { position: 0.27, delay: 0.2, radius: 4 },
  { position: 0.66, delay: 0.26, radius: 3.5 },
] as const;

export interface LiquidFrame {
  body: string;
  /** Lines along the front and the drips, from the darkest to the lightest. */
  rim: string;
  shade: string;
  spec: string;
  dripSpec: string;
  shine: string;
}

function point(x: number, y: number): string {
  'worklet';
  return `${x.toFixed(1)},${y.toFixed(1)}`;
}

export function dripLength(fill: number, delay: number, speed: number): number {
  'worklet';
  return Math.max(0, (fill - delay) / (1 - delay)) ** 2.3 * speed * 165;
}

/** The height of the band's lower edge at `x`: two waves, pulled down by each drip. */
export function frontAt(x: number, width: number, base: number, fill: number): number {
  'worklet';
  let y =
    base + 3 * Math.sin((5 * x) / width + 3 * fill) + 2 * Math.sin((13 * x) / width - 5 * fill);
  for (const drip of DRIPS) {
    const distance = (x - drip.position * width) / (1.6 * drip.width);
    const pull = Math.min(dripLength(fill, drip.delay, drip.speed), 40) * 0.6;
    y += pull * Math.exp(-distance * distance);
  }
  return y;
}

/** `sag` makes it taller than wide. */
export function circle(cx: number, cy: number, radius: number, sag = 1): string {
  'worklet';
  const arc = `A${point(radius, radius * sag)} 0 1 1`;
  return `M${point(cx - radius, cy)} ${arc} ${point(cx + radius, cy)} ${arc} ${point(cx - radius, cy)} Z`;
}

/** `fill` pours the liquid down over the screen, `drain` lets it run out below; both go from 0 to 1. */
export function liquidFrame(
  width: number,
  height: number,
  fill: number,
  drain: number,
): LiquidFrame {
  'worklet';
  if (fill <= 0 || drain >= 1) {
    return { body: '', rim: '', shade: '', spec: '', dripSpec: '', shine: '' };
  }
  const base = -50 + fill * (height + 60);
  const topLevel = -70 + drain * (height + 150);
  let body = '';
  let rim = '';
  let shade = '';
  let spec = '';
  let dripSpec = '';
  let shine = '';

  const tops: number[] = [];
  for (let i = 0; i <= SAMPLES; i++) {
    const x = (width * i) / SAMPLES;
    let top = topLevel;
    if (drain > 0) {
      // Streaks cling above the drips a little longer.
      for (const drip of DRIPS) {
        const distance = (x - drip.position * width) / (1.4 * drip.width);
        top -= 45 * drip.speed * Math.exp(-distance * distance);
      }
    }
    tops.push(top);
    body += `${i === 0 ? 'M' : ' L'}${point(x, top)}`;
  }

  let continuesSpec = false;
  for (let i = SAMPLES; i >= 0; i--) {
    const x = (width * i) / SAMPLES;
    const front = frontAt(x, width, base, fill);
    body += ` L${point(x, front)}`;
    const isLit = front - (tops[i] ?? topLevel) >= LIT_THICKNESS;
    if (isLit) rim += `${rim ? ' L' : 'M'}${point(x, front - 9)}`;
    const hasSpec = isLit && i >= 2 && i <= SAMPLES - 2;
    if (hasSpec) spec += `${continuesSpec ? ' L' : ' M'}${point(x, front - 5)}`;
    continuesSpec = hasSpec;
  }
  body += ' Z';

  for (const drip of DRIPS) {
    const length = dripLength(fill, drip.delay, drip.speed);
    if (length < 4) continue;
    const w = drip.width;
    const cx = drip.position * width;
    const root = frontAt(cx, width, base, fill) - 10;
    const tip = root + length;
    const r = w * 0.5 * (0.75 + 0.25 * Math.min(1, length / 40));
    const middle = (root + tip) / 2;

    body += ` M${point(cx - w / 2, root)} L${point(cx + w / 2, root)}`;
    body += ` Q${point(cx + 0.36 * w, middle)} ${point(cx + 0.92 * r, tip)}`;
    body += ` L${point(cx - 0.92 * r, tip)}`;
    body += ` Q${point(cx - 0.36 * w, middle)} ${point(cx - w / 2, root)} Z`;
    body += ` ${circle(cx, tip + 0.1 * r, r, 1 + Math.min(0.25, length / 400))}`;

    if (length > 14) {
      shade += ` M${point(cx + 0.28 * w, root + 12)}`;
      shade += ` Q${point(cx + 0.22 * w, middle)} ${point(cx + 0.55 * r, tip + 0.35 * r)}`;
      dripSpec += ` M${point(cx - 0.2 * w, root + 14)}`;
      dripSpec += ` Q${point(cx - 0.16 * w, middle)} ${point(cx - 0.45 * r, tip - 0.3 * r)}`;
    }
    shine += ` ${circle(cx - 0.38 * r, tip - 0.3 * r, Math.max(1.2, 0.22 * r))}`;
  }

  for (const { position, delay, radius } of FREE) {
    const fallen = fill - delay;
    if (fallen <= 0 || fill > 0.97) continue;
    const cx = position * width;
    const y = base + 40 + 260 * fallen * fallen;
    // It would still touch the front.
    if (y < frontAt(cx, width, base, fill) + radius + 8) continue;
    body += ` ${circle(cx, y, radius)}`;
    shine += ` ${circle(cx - 0.35 * radius, y - 0.35 * radius, 0.3 * radius)}`;
  }

  return {
    body,
    rim,
    shade: shade.trim(),
    spec: spec.trim(),
    dripSpec: dripSpec.trim(),
    shine: shine.trim(),
  };
}
