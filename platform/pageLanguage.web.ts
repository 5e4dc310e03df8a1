import type { SetPageLanguage } from './types';

/** Screen readers choose their voice, and the browser its fonts, by the page's language. */
export const setPageLanguage: SetPageLanguage = (language) => {
  document.documentElement.lang = language;
};
