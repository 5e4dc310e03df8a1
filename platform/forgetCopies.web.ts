import type { ForgetCopies } from './types';

/** What is picked in a browser is never copied. */
export const forgetCopies: ForgetCopies = async () => {};
