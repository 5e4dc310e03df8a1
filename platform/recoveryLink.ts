import type { RecoveryLink } from './types';

/** On a phone the link of the mail opens our web site. */
export const recoveryLink: RecoveryLink | null = null;
