/*
 * Checks theme lookup, the founder image address and the French fallback of the design texts.
 */
import { walletDesignText } from './walletDesignText';
import { ALL_WALLET_THEMES, founderImageUrl, walletTheme } from './walletThemes';

it('finds a theme by the id that the server stores, and the first for any other', () => {
  // Ids must run from 1 to 14 in list order, so a gap, a duplicate or a reordering fails.
  expect(ALL_WALLET_THEMES.map(({ id }) => id)).toEqual(
    Array.from({ length: 14 }, (_, i) => i + 1),
  );
  expect(walletTheme(4).name.en).toBe('Kavo plum');
  // Past the end, zero and absent all fall back to the first theme.
  expect([walletTheme(15).id, walletTheme(0).id, walletTheme().id]).toEqual([1, 1, 1]);
  expect(founderImageUrl(9)).toMatch(/^https?:.+\/wallet\/founder\/9\.png$/);
});

it('speaks French where it lacks the language', () => {
  expect(walletDesignText('de').founderNo(12)).toBe('N° 12');
  expect(walletDesignText('es').founderNo(12)).toBe('N.º 12');
});
