import type { SupabaseClient } from '@supabase/supabase-js';

import type { BackendApi, TopLevelApi } from '@/core/api/contract';
import { hostedAdmin } from './admin';
import { hostedCustomer } from './customer';
import { createHostedFrame } from './frame';
import { hostedMessages } from './messages';
import { hostedPro } from './pro';
import { hostedSalon } from './salon';
import { hostedTopLevel } from './topLevel';

/** The top-level operations join the instance in the constructor. */
// eslint-disable-next-line @typescript-eslint/no-unsafe-declaration-merging
export interface SupabaseApi extends TopLevelApi {}

/** The backend contract over the hosted service. Each group lives in a file of its own. */
// eslint-disable-next-line @typescript-eslint/no-unsafe-declaration-merging
export class SupabaseApi implements BackendApi {
  readonly isDemo = false;
  readonly customer;
  readonly pro;
  readonly messages;
  readonly salon;
  readonly admin;

  constructor(db: SupabaseClient) {
    const frame = createHostedFrame(db);
    Object.assign(this, hostedTopLevel(frame));
    this.customer = hostedCustomer(frame);
    this.pro = hostedPro(frame);
    this.messages = hostedMessages(frame);
    this.salon = hostedSalon(frame);
    this.admin = hostedAdmin(frame);
  }
}
