/*
 * Joins the separate parts of the demo's salon into one `SalonApi`. They receive the same frame,
 * so a change made through one part is seen by the others through the shared store and signed-in
 * account.
 */
import type { SalonApi } from '@/core/api/contract';
import type { DemoFrame } from '../frame';
import { demoSalonArrivals } from './salonArrivals';
import { demoSalonClients } from './salonClients';
import { demoSalonLoyalty } from './salonLoyalty';
import { demoSalonFavorites } from './salonFavorites';
import { demoSalonJoining } from './salonJoining';
import { demoSalonWorkspace } from './salonWorkspace';

export const demoSalon = (frame: DemoFrame): SalonApi => ({
  ...demoSalonJoining(frame),
  ...demoSalonWorkspace(frame),
  ...demoSalonFavorites(frame),
  ...demoSalonClients(frame),
  ...demoSalonLoyalty(frame),
  ...demoSalonArrivals(frame),
});
