import type {
  AdminApi,
  BackendApi,
  CustomerApi,
  MessagesApi,
  ProApi,
  SalonApi,
  TopLevelApi,
} from '@/core/api/contract';
import type { DemoStore } from './DemoStore';
import { createDemoFrame, type CurrentUserId, type DemoFrame } from './frame';
import { demoAdmin } from './admin/admin';
import { demoCustomerActions } from './customer/customerActions';
import { demoCustomerBooking } from './customer/customerBooking';
import { demoCustomerSeries } from './customer/customerSeries';
import { demoCustomerUrgent } from './customer/customerUrgent';
import { demoMessages } from './messages/messages';
import { demoProAgenda } from './pro/proAgenda';
import { demoProBookings } from './pro/proBookings';
import { demoProFile } from './pro/proFile';
import { demoProPeople } from './pro/proPeople';
import { demoProSeries } from './pro/proSeries';
import { demoProUrgent } from './pro/proUrgent';
import { demoSalon } from './salon/salon';
import { demoTopLevel } from './topLevel/topLevel';

/** Gives each instance the top-level operations as members of its own. */
const TopLevel = class {
  constructor(frame: DemoFrame) {
    Object.assign(this, demoTopLevel(frame));
  }
} as new (frame: DemoFrame) => TopLevelApi;

/**
 * The whole backend contract in memory, for one signed-in account. `currentUserId` is asked at
 * each call, so another account can sign in on the same store.
 */
export class DemoApi extends TopLevel implements BackendApi {
  readonly isDemo = true;
  readonly customer: CustomerApi;
  readonly pro: ProApi;
  readonly messages: MessagesApi;
  readonly admin: AdminApi;
  private readonly frame: DemoFrame;

  constructor(store: DemoStore, currentUserId: CurrentUserId) {
    const frame = createDemoFrame(store, currentUserId);
    super(frame);
    this.frame = frame;
    this.customer = {
      ...demoCustomerBooking(frame),
      ...demoCustomerActions(frame),
      ...demoCustomerUrgent(frame),
      ...demoCustomerSeries(frame),
    };
    this.pro = {
      ...demoProFile(frame),
      ...demoProBookings(frame),
      ...demoProUrgent(frame),
      ...demoProSeries(frame),
      ...demoProAgenda(frame),
      ...demoProPeople(frame),
    };
    this.messages = demoMessages(frame);
    this.admin = demoAdmin(frame);
  }

  /** Built anew at each access: all that has to last lives in the store. */
  get salon(): SalonApi {
    return demoSalon(this.frame);
  }
}
