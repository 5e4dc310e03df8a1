import type { RequestIdentity } from './types';

// A browser names itself and the page, and lets nobody change that.
export const requestIdentity: RequestIdentity = undefined;
