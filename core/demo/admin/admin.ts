import type { AdminApi } from '@/core/api/contract';
import type { DemoFrame } from '../frame';
import { demoAdminAccounts } from './adminAccounts';
import { demoAdminBookings } from './adminBookings';
import { demoAdminCatalogue } from './adminCatalogue';
import { demoAdminDisputes } from './adminDisputes';
import { demoAdminModeration } from './adminModeration';
import { demoAdminMoney } from './adminMoney';
import { demoAdminProfessionals } from './adminProfessionals';
import { demoAdminReports } from './adminReports';
import { demoAdminSettings } from './adminSettings';

/**
 * The back office. Whoever may call an operation is checked first: `reviewerId` for the whole
 * staff, `adminId` for administrators only.
 */
export const demoAdmin = (frame: DemoFrame): AdminApi => ({
  ...demoAdminReports(frame),
  ...demoAdminProfessionals(frame),
  ...demoAdminAccounts(frame),
  ...demoAdminCatalogue(frame),
  ...demoAdminBookings(frame),
  ...demoAdminDisputes(frame),
  ...demoAdminModeration(frame),
  ...demoAdminMoney(frame),
  ...demoAdminSettings(frame),
});
