import type { AdminApi } from './AdminApi';
import type { CustomerApi } from './CustomerApi';
import type { MessagesApi } from './MessagesApi';
import type { ProApi } from './ProApi';
import type { SalonApi } from './SalonApi';
import type { TopLevelApi } from './TopLevelApi';

/**
 * Everything that the app asks of its backend. Each operation is asynchronous and fails with an
 * `ApiError`. Answers are copies: changing one changes nothing on the other side.
 */
export interface BackendApi extends TopLevelApi {
  readonly isDemo: boolean;
  readonly customer: CustomerApi;
  readonly pro: ProApi;
  readonly messages: MessagesApi;
  readonly salon: SalonApi;
  readonly admin: AdminApi;
}
