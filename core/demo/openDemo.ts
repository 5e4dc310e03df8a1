/*
 * Each call builds its own store, so two demos share no bookings.
 */
import { DemoApi } from './DemoApi';
import { DemoStore } from './DemoStore';
import type { CurrentUserId } from './frame';

export const openDemo = (currentUserId: CurrentUserId): DemoApi =>
  new DemoApi(new DemoStore(), currentUserId);
