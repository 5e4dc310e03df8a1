/*
 * Holds the text colours of both palettes, tones included, to a contrast of at least 4.5 with
 * their backgrounds.
 */
import { palettes, tonesFor } from './theme';

/** How much two "#RRGGBB" colours differ in brightness, from 1 to 21. */
function contrast(a: string, b: string): number {
  const luminance = (color: string) => {
    // Reads the pairs of digits after the "#" and undoes the gamma curve of sRGB, since brightness
    // adds up in linear light.
    const [r = 0, g = 0, b = 0] = [1, 3, 5].map((at) => {
      const value = parseInt(color.slice(at, at + 2), 16) / 255;
      return value <= 0.03928 ? value / 12.92 : ((value + 0.055) / 1.055) ** 2.4;
    });
    return 0.2126 * r + 0.7152 * g + 0.0722 * b;
  };
  // The brighter comes first, so the order of the arguments does not matter.
  const [light = 0, dark = 0] = [luminance(a), luminance(b)].sort((x, y) => y - x);
  return (light + 0.05) / (dark + 0.05);
}

it.each(['light', 'dark'] as const)('can be read in the %s palette', (name) => {
  const palette = palettes[name];
  const pairs = [
    [palette.text, palette.background],
    [palette.textMuted, palette.surface],
    [palette.textOnButton, palette.button],
    [palette.textOnAccent, palette.accent],
    ...Object.values(tonesFor(palette)).map(({ fg, bg }) => [fg, bg]),
  ] as const;
  for (const [fg = '', bg = ''] of pairs) expect(contrast(fg, bg)).toBeGreaterThanOrEqual(4.5);
});
