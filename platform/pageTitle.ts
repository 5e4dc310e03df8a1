import type { SetPageTitle } from './types';

/** Phones have no page. */
export const setPageTitle: SetPageTitle = () => {};
