import { createTranslator } from '@/core/i18n/translate';

import {
  arabicLineHeight,
  arabicSafe,
  bidiLine,
  createReducedMotionStore,
  fontStyle,
  keyboardOverlap,
  layoutFor,
  lineMark,
  ltr,
  nextRating,
  oneDecimal,
  showRtlMark,
  starsLabel,
  stripRtlMark,
} from '.';

describe('text styles', () => {
  it('draws a small heading in spaced capitals, in Latin letters only', () => {
    expect(fontStyle('eyebrow', false)).toEqual({
      fontSize: 12,
      lineHeight: 16,
      fontFamily: 'Manrope_800ExtraBold',
      letterSpacing: 1.8,
      textTransform: 'uppercase',
    });
    expect(fontStyle('eyebrow', true)).toEqual({
      fontSize: 12,
      lineHeight: 21,
      fontFamily: 'NotoSansArabic_700Bold',
    });
  });

  it('gives enlarged Arabic letters their room', () => {
    expect(arabicSafe({ fontSize: 20, lineHeight: 24, letterSpacing: 1 }, true)).toEqual({
      fontSize: 20,
      lineHeight: 35,
    });
    expect(arabicSafe({ fontSize: 20, lineHeight: 40 }, true).lineHeight).toBe(40);
    expect(arabicSafe({ letterSpacing: 1 }, true)).toEqual({});
    expect(arabicSafe({ fontSize: 20, letterSpacing: 1 }, false).letterSpacing).toBe(1);
    expect([arabicLineHeight(13), arabicLineHeight(13, 30)]).toEqual([23, 30]);
  });
});

it.each([
  [599, { tablet: false, reading: 640, wide: 640, cardColumns: 1, tileColumns: 4 }],
  [600, { tablet: true, reading: 720, wide: 552, cardColumns: 2, tileColumns: 6 }],
  [899, { tablet: true, reading: 720, wide: 851, cardColumns: 2, tileColumns: 6 }],
  [900, { tablet: true, reading: 720, wide: 852, cardColumns: 3, tileColumns: 8 }],
  [1366, { tablet: true, reading: 720, wide: 1000, cardColumns: 3, tileColumns: 8 }],
])('lays out a window %i wide', (width, metrics) => {
  expect(layoutFor(width)).toEqual({ width, ...metrics });
});

it.each([
  [360, 1, 4],
  [320, 1, 3],
  [390, 1.5, 3],
  [360, 2, 2],
])('gives long names room: %i wide, letters × %d, %i tiles', (width, fontScale, tiles) => {
  expect(layoutFor(width, fontScale).tileColumns).toBe(tiles);
});

it('keeps text of both directions apart', () => {
  expect(bidiLine('Vous : ', 'abc', true)).toBe('\u2067Vous : \u2068abc\u2069\u2069');
  expect(bidiLine('', 'abc', false)).toBe('\u2068abc\u2069');
  expect(ltr('\u200F12\u061C:30')).toBe('\u206612:30\u2069');
  expect([showRtlMark('', true), showRtlMark('', false)]).toEqual(['\u200F', '']);
  expect([stripRtlMark('\u200Fabc'), stripRtlMark('abc')]).toEqual(['abc', 'abc']);
});

it.each([
  ['\u2068سلمى\u2069 n° 1003', '\u200E', '\u200F'],
  ['2026-12-01 · \u2068قص\u2069', '\u200E', '\u200F'],
  ['\u2066K42\u2069 · \u206628/04/2026\u2069', '\u200E', '\u200F'],
  ['Kavo · الفريق', '', '\u200F'],
  ['صباغة · 2 h', '\u200E', ''],
  ['Avec \u2068سلمى\u2069 · 9:00', '', ''], // Its own first word tells.
  ['\u2068سلمى\u2069', '', ''], // Alone, it keeps its own direction.
  ['Salma', '', ''],
])('marks the direction of "%s"', (line, inFrench, inArabic) => {
  expect([lineMark(line, false), lineMark(line, true)]).toEqual([inFrench, inArabic]);
});

it.each([
  [700, 500, 200],
  [700.5, 500, 201],
  [400, 500, 0],
  [700, 0, 0],
  [Number.NaN, 500, 0],
])('a view ending at %d with a keyboard from %d is covered by %d', (bottom, top, covered) => {
  expect(keyboardOverlap(bottom, top)).toBe(covered);
});

it('asks the system about motion once for everybody', async () => {
  let report = (_reduced: boolean) => {};
  const remove = jest.fn();
  const settings = {
    isReduceMotionEnabled: jest.fn(async () => false),
    addEventListener: jest.fn((_event: string, listener: (reduced: boolean) => void) => {
      report = listener;
      return { remove };
    }),
  };
  const store = createReducedMotionStore(settings);
  const listeners = [jest.fn(), jest.fn()];
  const stops = listeners.map((listener) => store.subscribe(listener));
  await Promise.resolve();

  report(true);
  report(true);
  expect(settings.isReduceMotionEnabled).toHaveBeenCalledTimes(1);
  listeners.forEach((listener) => expect(listener).toHaveBeenCalledTimes(1));

  stops.forEach((stop) => stop());
  expect(remove).toHaveBeenCalledTimes(1);
  expect(store.get()).toBe(true);
});

it('writes and steps ratings', () => {
  expect([oneDecimal(4.66, 'fr'), oneDecimal(4.96, 'es'), oneDecimal(4, 'en')]).toEqual([
    '4,7',
    '5,0',
    '4.0',
  ]);
  const t = createTranslator('fr');
  expect([starsLabel(t, 'fr', 4), starsLabel(t, 'fr', 3.5)]).toEqual([
    'Note : 4 sur 5',
    'Note : 3,5 sur 5',
  ]);
  expect([
    nextRating(5, 'increment'),
    nextRating(0, 'decrement'),
    nextRating(2.5, 'decrement'),
  ]).toEqual([5, 1, 2]);
});
