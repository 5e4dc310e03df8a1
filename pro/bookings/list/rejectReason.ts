/** Nothing for blanks, so that the client reads the usual reason. */
export const rejectReason = (text: string): string | undefined => text.trim() || undefined;
