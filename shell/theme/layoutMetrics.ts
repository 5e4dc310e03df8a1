export interface LayoutMetrics {
  width: number;
  tablet: boolean;
  /** The largest comfortable width of a column of text. */
  reading: number;
  /** The largest width of cards side by side. */
  wide: number;
  cardColumns: number;
  tileColumns: number;
}

export const READING_WIDTH = 720;
export const WIDE_WIDTH = 1000;

const PHONE_WIDTH = 640;
const TABLET_FROM = 600;
const LARGE_TABLET_FROM = 900;
const WIDE_MARGINS = 48;

/** A tile has room for its longest word, "Climatisation". */
const TILE_WIDTH = 80;
const TILE_MARGINS = 24;

/** `fontScale`: how much larger than usual the phone writes. */
export function layoutFor(width: number, fontScale = 1): LayoutMetrics {
  const tablet = width >= TABLET_FROM;
  const large = width >= LARGE_TABLET_FROM;
  return {
    width,
    tablet,
    reading: tablet ? READING_WIDTH : PHONE_WIDTH,
    wide: tablet ? Math.min(WIDE_WIDTH, width - WIDE_MARGINS) : PHONE_WIDTH,
    cardColumns: large ? 3 : tablet ? 2 : 1,
    tileColumns: large ? 8 : tablet ? 6 : phoneTiles(width, fontScale),
  };
}

const phoneTiles = (width: number, fontScale: number) =>
  Math.max(2, Math.min(4, Math.floor((width - TILE_MARGINS) / (TILE_WIDTH * fontScale))));
