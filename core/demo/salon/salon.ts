import type { SalonApi } from '@/core/api/contract';
import type { DemoFrame } from '../frame';
import { demoSalonArrivals } from './salonArrivals';
import { demoSalonClients } from './salonClients';
import { demoSalonLoyalty } from './salonLoyalty';
import { demoSalonTeam } from './salonTeam';

export const demoSalon = (frame: DemoFrame): SalonApi => ({
  ...demoSalonTeam(frame),
  ...demoSalonClients(frame),
  ...demoSalonLoyalty(frame),
  ...demoSalonArrivals(frame),
});
