import type { Request, Route } from 'playwright-core';

import { DemoApi } from '@/core/demo/DemoApi';
import { DEMO_IDS } from '@/core/demo/seed/demoAccounts';
import { DemoStore } from '@/core/demo/DemoStore';
import { toApiError } from '@/core/domain/errors';

export const PASSWORD = 'un mot de passe';

type Row = Record<string, unknown>;
/** What the procedures below are given, each its own part of it. */
interface Parameters {
  p_professional_service_id: string;
  p_address_id: string;
  p_day: string;
  p_quantity: number;
  p_client_request_id: string;
  p_scheduled_start: string;
  p_notes: string | null;
}
interface Reply {
  status?: number;
  body?: unknown;
}

const HOUR_S = 3600;
const HEADERS = { 'access-control-allow-origin': '*', 'content-type': 'application/json' };
const encode = (value: object) => Buffer.from(JSON.stringify(value)).toString('base64url');
const missing = (name: string): Reply => ({
  status: 404,
  body: { code: 'PGRST202', message: `Could not find ${name}` },
});

/**
 * Answers in place of the hosted service, with the demo's data and rules behind it and one account,
 * the demo's client. It is an older server: most procedures are missing.
 */
export function standInBackend() {
  const store = new DemoStore();
  const client = store.profile(DEMO_IDS.customer);
  if (!client) throw new Error('The demo has its client');
  const { customer } = new DemoApi(store, () => client.id);
  const user = { id: client.id, aud: 'authenticated', email: client.email, user_metadata: {} };
  const state = { client, isReachable: true };

  function session() {
    const expires_at = Math.floor(Date.now() / 1000) + HOUR_S;
    const claims = encode({ sub: user.id, exp: expires_at });
    return {
      access_token: `${encode({ alg: 'HS256', typ: 'JWT' })}.${claims}.c2lnbmF0dXJl`,
      refresh_token: 'refresh',
      token_type: 'bearer',
      expires_in: HOUR_S,
      expires_at,
      user,
    };
  }

  function answerAuth(operation: string, { password }: Row): Reply {
    if (operation === 'user') return { body: user };
    if (operation !== 'token') return {};
    return password === undefined || password === PASSWORD
      ? { body: session() }
      : { status: 400, body: { code: 'invalid_credentials', msg: 'Invalid login credentials' } };
  }

  const own = <Own extends object>(rows: Own[], column: keyof Own) =>
    rows.filter((row) => row[column] === client.id);
  const tables: Record<string, () => object[]> = {
    profiles: () => own(store.profiles, 'id'),
    zones: () => store.zones,
    categories: () => store.categories,
    services: () => store.services,
    professionals: () => store.professionals,
    professional_zones: () => store.proZones,
    professional_services: () =>
      store.proServices.map((row) => ({
        ...row,
        professional: store.professional(row.professional_id),
        service: store.services.find(({ id }) => id === row.service_id),
      })),
    addresses: () => own(store.addresses, 'user_id'),
    bookings: () => own(store.bookings, 'customer_id'),
    booking_status_history: () => store.history,
  };

  const procedures: Record<string, (given: Parameters) => Promise<unknown>> = {
    get_available_slots: ({ p_professional_service_id, p_day, p_quantity }) =>
      customer.getAvailableSlots(p_professional_service_id, p_day, p_quantity),
    quote_booking: ({ p_professional_service_id, p_address_id, p_quantity }) =>
      customer.quoteBooking({
        offerId: p_professional_service_id,
        addressId: p_address_id,
        quantity: p_quantity,
      }),
    create_booking: (given) =>
      customer.createBooking({
        requestId: given.p_client_request_id,
        offerId: given.p_professional_service_id,
        addressId: given.p_address_id,
        start: given.p_scheduled_start,
        quantity: given.p_quantity,
        notes: given.p_notes ?? '',
      }),
  };

  async function answerData(name: string, request: Request): Promise<Reply> {
    const procedure = procedures[name.replace('rpc/', '')];
    if (procedure) {
      try {
        return { body: await procedure(request.postDataJSON() as Parameters) };
      } catch (failure) {
        return { status: 400, body: { message: toApiError(failure).code } };
      }
    }
    if (name.startsWith('rpc/')) return missing(name);
    const rows = (tables[name]?.() ?? []) as Row[];
    const { searchParams } = new URL(request.url());
    return { body: rows.filter((row) => [...searchParams].every((one) => passes(row, one))) };
  }

  async function answer(route: Route) {
    if (!state.isReachable) return route.abort('internetdisconnected');
    const request = route.request();
    const [service, name = ''] = new URL(request.url()).pathname.split('/v1/');
    const { status = 200, body = null } =
      service === '/auth'
        ? answerAuth(name, (request.postDataJSON() ?? {}) as Row)
        : await answerData(name, request);
    return route.fulfill({ status, headers: HEADERS, body: JSON.stringify(body) });
  }

  return { state, answer };
}

/** Filters as they stand in an address: "status=eq.approved", "professional.status=eq.approved". */
function passes(row: Row, [column, condition]: [string, string]): boolean {
  const [, operator, wanted] = /^(eq|neq|is|in)\.(.*)$/.exec(condition) ?? [];
  if (!operator || wanted === undefined) return true;
  const found = column.split('.').reduce<unknown>((part, name) => (part as Row)[name], row);
  const value = String((found ?? null) as string | null);
  if (operator === 'in') return wanted.slice(1, -1).split(',').includes(value);
  return (value === wanted) === (operator !== 'neq');
}
