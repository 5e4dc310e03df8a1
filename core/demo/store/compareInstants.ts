/** Earliest first. Stored instants are all written alike, and texts compare faster than they parse. */
export const compareInstants = (a: string, b: string): number => (a < b ? -1 : a > b ? 1 : 0);
