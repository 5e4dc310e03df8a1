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
import { demoAdmin } from './groups/admin';
import { demoCustomerActions } from './groups/customerActions';
import { demoCustomerBooking } from './groups/customerBooking';
import { demoCustomerSeries } from './groups/customerSeries';
import { demoCustomerUrgent } from './groups/customerUrgent';
import { demoMessages } from './groups/messages';
import { demoProAgenda } from './groups/proAgenda';
import { demoProBookings } from './groups/proBookings';
import { demoProFile } from './groups/proFile';
import { demoProPeople } from './groups/proPeople';
import { demoProSeries } from './groups/proSeries';
import { demoProUrgent } from './groups/proUrgent';
import { demoSalon } from './groups/salon';
import { demoTopLevel } from './groups/topLevel';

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
