/** The second tap of a hasty finger falls within this time, on whatever stands there by then. */
export const DOUBLE_TAP_MS = 600;
