import type { RenewPage } from './types';

export const renewPage: RenewPage = async () => {
  const answer = await fetch(window.location.href, { method: 'HEAD', cache: 'no-store' });
  if (answer.ok) window.location.reload();
};
