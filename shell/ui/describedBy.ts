/**
 * Ties a control to the text that explains it, in a browser; phones read `accessibilityHint`.
 * Spread it, since React Native's own types don't know the attribute.
 */
export const describedBy = (id: string | undefined): object => ({ 'aria-describedby': id });
