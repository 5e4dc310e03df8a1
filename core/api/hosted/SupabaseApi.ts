import type { SupabaseClient } from '@supabase/supabase-js';

import type { BackendApi, TopLevelApi } from '@/core/api/contract';
import { hostedAdmin } from './admin';
import { hostedCustomer } from './customer';
import { createHostedFrame, type HostedFrame } from './frame';
import { hostedMessages } from './messages';
import { hostedPro } from './pro';
import { hostedSalon } from './salon';
import { hostedTopLevel } from './topLevel';

/** Gives each instance the top-level operations as members of its own. */
const TopLevel = class {
  constructor(frame: HostedFrame) {
    Object.assign(this, hostedTopLevel(frame));
  }
} as new (frame: HostedFrame) => TopLevelApi;

/** The backend contract over the hosted service. Each group lives in a file of its own. */
export class SupabaseApi extends TopLevel implements BackendApi {
  readonly isDemo = false;
  readonly customer;
  readonly pro;
  readonly messages;
  readonly salon;
  readonly admin;

  constructor(db: SupabaseClient) {
    const frame = createHostedFrame(db);
    super(frame);
    this.customer = hostedCustomer(frame);
    this.pro = hostedPro(frame);
    this.messages = hostedMessages(frame);
    this.salon = hostedSalon(frame);
    this.admin = hostedAdmin(frame);
  }
}
