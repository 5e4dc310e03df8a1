import type { ProPeopleApi } from '@/core/api/contract';
import type { DemoFrame } from '../frame';
import { demoProClients } from './proClients';
import { demoProRelances } from './proRelances';
import { demoProReviews } from './proReviews';
import { demoProTeam } from './proTeam';

export const demoProPeople = (frame: DemoFrame): ProPeopleApi => ({
  ...demoProTeam(frame),
  ...demoProClients(frame),
  ...demoProRelances(frame),
  ...demoProReviews(frame),
});
