import type { TopLevelApi } from '@/core/api/contract';
import type { DemoFrame } from '../frame';
import { demoAccount } from './account';
import { demoBrowsing } from './browsing';
import { demoCatalogue } from './catalogue';
import { demoClosure } from './closure';
import { demoNotifications } from './notifications';

export const demoTopLevel = (frame: DemoFrame): TopLevelApi => ({
  ...demoAccount(frame),
  ...demoCatalogue(frame),
  ...demoBrowsing(frame),
  ...demoNotifications(frame),
  ...demoClosure(frame),
});
