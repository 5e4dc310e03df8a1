/*
 * Joins five groups of client actions into one API over the same frame. A method name must occur
 * in one group only, because a later spread silently replaces an earlier one.
 */
import type { CustomerActionsApi } from '@/core/api/contract';
import type { DemoFrame } from '../frame';
import { demoCustomerAnswers } from './customerAnswers';
import { demoCustomerFavorites } from './customerFavorites';
import { demoCustomerMoves } from './customerMoves';
import { demoCustomerReports } from './customerReports';
import { demoCustomerWaitlist } from './customerWaitlist';

export const demoCustomerActions = (frame: DemoFrame): CustomerActionsApi => ({
  ...demoCustomerAnswers(frame),
  ...demoCustomerMoves(frame),
  ...demoCustomerReports(frame),
  ...demoCustomerWaitlist(frame),
  ...demoCustomerFavorites(frame),
});
