import { optionalModule } from './optionalModule';
import type { DefineBackgroundTask } from './types';

const tasks = optionalModule(
  () => require('expo-task-manager') as typeof import('expo-task-manager'),
);

export const defineBackgroundTask: DefineBackgroundTask = (name, run) => {
  if (!tasks) return false;
  tasks.defineTask(name, async ({ data, error }) => {
    if (!error) await run(data);
  });
  return true;
};
