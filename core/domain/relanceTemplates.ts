/** The come-back messages a professional can send a past client. */
export const RELANCE_TEMPLATES = ['miss', 'slot', 'next'] as const;
export type RelanceTemplate = (typeof RELANCE_TEMPLATES)[number];
