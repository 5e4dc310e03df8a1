import type { ViewProps } from 'react-native';

/** Spread into a view that stays drawn but must not be read out, such as one behind a veil. */
export const hiddenFromReader = (hidden: boolean): ViewProps => ({
  accessibilityElementsHidden: hidden,
  importantForAccessibility: hidden ? 'no-hide-descendants' : 'auto',
  // For browsers, which know neither of the above.
  'aria-hidden': hidden || undefined,
});

const isText = (value: unknown): value is string =>
  typeof value === 'string' && value.trim() !== '';

export const addressReaderLabel = (...pieces: (string | null | undefined)[]): string =>
  pieces.filter(isText).join(', ');

/** One sentence for a whole card; what is no text drops out. */
export const readerLine = (...pieces: unknown[]): string =>
  pieces
    .filter(isText)
    .map((piece) => piece.trim())
    .join('. ');
