import type { DefineBackgroundTask } from './types';

export const defineBackgroundTask: DefineBackgroundTask = () => false;
