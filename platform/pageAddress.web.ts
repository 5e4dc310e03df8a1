import type { RewritePageAddress } from './types';

export const rewritePageAddress: RewritePageAddress = (rewrite) => {
  const path = window.location.pathname + window.location.search;
  const wanted = rewrite(path);
  if (wanted !== path) window.history.replaceState(null, '', wanted);
};
