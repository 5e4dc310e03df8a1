import type { OpenAsPage } from './types';

export const openAsPage: OpenAsPage = async (address) => {
  // On our own site this app answers there, and would ask for the page again.
  if (new URL(address).origin !== window.location.origin) window.location.assign(address);
};
