import type { SetPageLanguage } from './types';

/** Phones have no page: each text is read out in the device's language. */
export const setPageLanguage: SetPageLanguage = () => {};
