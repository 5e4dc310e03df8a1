/** "71 %", or a dash when there is nothing to compare with. */
export const percent = (pct: number | null): string => (pct === null ? '—' : `${pct} %`);

/** "3 (8 %)" */
export const countWithPct = (count: number, pct: string): string => `${count} (${pct})`;
