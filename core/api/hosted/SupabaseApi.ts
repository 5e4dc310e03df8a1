import type { SupabaseClient } from '@supabase/supabase-js';

import type {
  AdminApi,
  BackendApi,
  CustomerApi,
  MessagesApi,
  ProApi,
  SalonApi,
  TopLevelApi,
} from '@/core/api/contract';
import { createHostedFrame, type HostedFrame } from './frame';
import { hostedAccount } from './groups/account';
import { hostedAdminAccounts } from './groups/adminAccounts';
import { hostedAdminBookings } from './groups/adminBookings';
import { hostedAdminCatalogue } from './groups/adminCatalogue';
import { hostedAdminModeration } from './groups/adminModeration';
import { hostedAdminMoney } from './groups/adminMoney';
import { hostedAdminProfessionals } from './groups/adminProfessionals';
import { hostedAdminReports } from './groups/adminReports';
import { hostedBrowsing } from './groups/browsing';
import { hostedCatalogue } from './groups/catalogue';
import { hostedClosure } from './groups/closure';
import { hostedCustomerActions } from './groups/customerActions';
import { hostedCustomerBooking } from './groups/customerBooking';
import { hostedCustomerUrgent } from './groups/customerUrgent';
import { hostedMessages } from './groups/messages';
import { hostedNotifications } from './groups/notifications';
import { hostedProAgenda } from './groups/proAgenda';
import { hostedProBookings } from './groups/proBookings';
import { hostedProFile } from './groups/proFile';
import { hostedProPeople } from './groups/proPeople';
import { hostedProUrgent } from './groups/proUrgent';
import { hostedSalon } from './groups/salon';
import { hostedSeries } from './groups/series';

/** Gives each instance the top-level operations as members of its own. */
const TopLevel = class {
  constructor(frame: HostedFrame) {
    Object.assign(
      this,
      hostedAccount(frame),
      hostedCatalogue(frame),
      hostedBrowsing(frame),
      hostedNotifications(frame),
      hostedClosure(frame),
    );
  }
} as new (frame: HostedFrame) => TopLevelApi;

/** The backend contract over the hosted service. Each subject lives in a file of its own. */
export class SupabaseApi extends TopLevel implements BackendApi {
  readonly isDemo = false;
  readonly customer: CustomerApi;
  readonly pro: ProApi;
  readonly messages: MessagesApi;
  readonly salon: SalonApi;
  readonly admin: AdminApi;

  constructor(db: SupabaseClient) {
    const frame = createHostedFrame(db);
    super(frame);
    const series = hostedSeries(frame);
    this.customer = {
      ...hostedCustomerBooking(frame),
      ...hostedCustomerActions(frame),
      ...hostedCustomerUrgent(frame),
      ...series.customer,
    };
    this.pro = {
      ...hostedProFile(frame),
      ...hostedProBookings(frame),
      ...hostedProUrgent(frame),
      ...series.pro,
      ...hostedProAgenda(frame),
      ...hostedProPeople(frame),
    };
    this.messages = hostedMessages(frame);
    this.salon = hostedSalon(frame);
    this.admin = {
      ...hostedAdminReports(frame),
      ...hostedAdminProfessionals(frame),
      ...hostedAdminAccounts(frame),
      ...hostedAdminCatalogue(frame),
      ...hostedAdminBookings(frame, this),
      ...hostedAdminModeration(frame),
      ...hostedAdminMoney(frame),
    };
    // Only forgets: the library would wait for itself if it were asked anything in here.
    db.auth.onAuthStateChange(frame.forgetUser);
  }
}
