import type { RewritePageAddress } from './types';

/** Phones have no page: the router rewrites their links. */
export const rewritePageAddress: RewritePageAddress = () => {};
