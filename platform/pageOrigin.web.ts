import type { PageOrigin } from './types';

export const pageOrigin: PageOrigin = () => window.location.origin;
