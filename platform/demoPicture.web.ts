import type { DemoPicture } from './types';

/** Files, since they would delay the first text within the scripts. */
export const demoPicture: DemoPicture = (name) => `/demo/${name}.jpg`;
