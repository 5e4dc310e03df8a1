/*
 * Orders rows by creation, swapping compareInstants' arguments to reverse it.
 */
import { compareInstants } from './compareInstants';

export const newestFirst = (a: { created_at: string }, b: { created_at: string }): number =>
  compareInstants(b.created_at, a.created_at);
