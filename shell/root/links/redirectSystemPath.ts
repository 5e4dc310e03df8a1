import { proLangReturnPending } from '../langReturn';
import { routeOfWebLink } from './routeOfWebLink';
import { sanitizeLink } from './sanitizeLink';

/** The router asks it for every link that reaches the app on a phone. It never fails. */
export async function redirectSystemPath({
  path,
  initial,
}: {
  path: string;
  /** This link started the app. */
  initial: boolean;
}): Promise<string> {
  // The app has restarted to turn its layout; the system gives it the old link once more.
  if (initial && (await proLangReturnPending().catch(() => false))) return '/';
  const route = await routeOfWebLink(path).catch(() => null);
  return route ?? sanitizeLink(path);
}
