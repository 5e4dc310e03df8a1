/*
 * Answers a page's intercepted requests from a DemoStore instead of a network service. `answer`
 * splits the address at "/v1/", picks the handler for auth, data, storage or functions, and turns
 * its Reply, or the error it throws, into a response. Who is asking is read from the access token
 * of each request, so pages signed in as different people share one store. Procedures, writes and
 * functions are looked up on the returned object at request time, so a journey can add or replace
 * them while pages are open.
 */
import type { Request, Route } from 'playwright-core';

import type { BookingMessage } from '@/core/api/records';
import { DemoApi } from '@/core/demo/DemoApi';
import { demoAccountId, DEMO_IDS } from '@/core/demo/seed/demoAccounts';
import { DemoStore } from '@/core/demo/DemoStore';
import { toApiError } from '@/core/domain/errors';

import { liveChannels } from './standIn/liveChannels';
import { procedures, type Procedure } from './standIn/procedures';
import { rowsAsked, type Row } from './standIn/rows';
import { fileOf, storedFiles, type Reply } from './standIn/storedFiles';

export const PASSWORD = 'un mot de passe';
/** In every e-mail. */
export const EMAIL_CODE = '123456';

const HOUR_S = 3600;
/**
 * Encodes one part of a token; personOf reverses it for the claims.
 */
const encode = (value: object) => Buffer.from(JSON.stringify(value)).toString('base64url');
const missing = (name: string): Reply => ({
  status: 404,
  body: { code: 'PGRST202', message: `Could not find ${name}` },
});

export type StandInBackend = ReturnType<typeof standInBackend>;

/**
 * Answers in place of the hosted service, with the demo's data and rules behind it. Several pages
 * can share it, each signed in as one of the demo's people: "pro0@kavo.example", "salon0@…", or
 * anything else for the client. It is an older server: most procedures are missing.
 */
export function standInBackend() {
  const store = new DemoStore();
  const client = store.profile(DEMO_IDS.customer);
  if (!client) throw new Error('The demo has its client');
  // One password serves all accounts: a change made from any page counts for everybody's next
  // sign-in.
  const state = { client, isReachable: true, password: PASSWORD };
  const channels = liveChannels();
  const storage = storedFiles();
  /** Of tables that the demo lacks. */
  const written: Record<string, Row[]> = {};

  const userOf = (id: string) => ({
    id,
    aud: 'authenticated',
    email: store.profile(id)?.email,
    user_metadata: {},
  });

  function session(id: string) {
    // In seconds, as the exp claim of a token requires, whereas Date.now() gives milliseconds.
    const expires_at = Math.floor(Date.now() / 1000) + HOUR_S;
    return {
      access_token: `${encode({ alg: 'HS256', typ: 'JWT' })}.${encode({ sub: id, exp: expires_at })}.c2lnbmF0dXJl`,
      refresh_token: id,
      token_type: 'bearer',
      expires_in: HOUR_S,
      expires_at,
      user: userOf(id),
    };
  }

  /** Empty for a guest. */
  function personOf(request: Request): string {
    // "Bearer h.c.s" splits into three at the dots, and the middle part carries the claims.
    // Without the header there is no second part, which makes a guest.
    const [, claims] = (request.headers().authorization ?? '').split('.');
    if (!claims) return '';
    return (JSON.parse(Buffer.from(claims, 'base64url').toString()) as { sub: string }).sub;
  }

  /** Of somebody whom a journey has added, or of one of the demo's people. */
  const accountOf = (email = ''): string =>
    store.profiles.find((profile) => profile.email === email)?.id ?? demoAccountId(email);

  function answerAuth(operation: string, request: Request): Reply {
    if (operation === 'user') {
      const changes = request.postDataJSON() as { password?: string } | null;
      // Reading the user comes through here too, without a body, and then the password stays as it
      // is.
      state.password = changes?.password ?? state.password;
      return { body: userOf(personOf(request)) };
    }
    // Other operations, such as signing out, get an empty reply, which goes out as status 200 with
    // null.
    if (!['token', 'verify', 'signup'].includes(operation)) return {};
    const given = request.postDataJSON() as Record<string, string | undefined>;
    // A journey has added whoever signs up.
    if (operation === 'signup') return { body: session(accountOf(given.email)) };
    if (operation === 'verify') {
      return given.token === EMAIL_CODE
        ? { body: session(accountOf(given.email)) }
        : { status: 403, body: { code: 'otp_expired', msg: 'Token has expired or is invalid' } };
    }
    // Checked before the password, since a renewal does not carry one.
    if (given.refresh_token) return { body: session(given.refresh_token) };
    return given.password === state.password
      ? { body: session(accountOf(given.email)) }
      : { status: 400, body: { code: 'invalid_credentials', msg: 'Invalid login credentials' } };
  }

  // Each entry is a function, so a request sees the store as it is then, even after a list has
  // been replaced. Some tables are narrowed to the asking user's rows; the rest are the same for
  // everybody.
  const tables: Record<string, (userId: string) => object[]> = {
    profiles: (userId) => store.profiles.filter(({ id }) => id === userId),
    zones: () => store.zones,
    categories: () => store.categories,
    services: () => store.services,
    professionals: () => store.professionals,
    professional_zones: () => store.proZones,
    // Professional and service are joined into each row, so a filter on "professional.status"
    // finds its value.
    professional_services: () =>
      store.proServices.map((row) => ({
        ...row,
        professional: store.professional(row.professional_id),
        service: store.services.find(({ id }) => id === row.service_id),
      })),
    addresses: (userId) => store.addresses.filter(({ user_id }) => user_id === userId),
    bookings: (userId) => store.bookings.filter(({ customer_id }) => customer_id === userId),
    booking_status_history: () => store.history,
    urgent_requests: (userId) => store.urgents.filter(({ customer_id }) => customer_id === userId),
    app_settings: () => store.settings,
    booking_messages: () => store.messages,
    reviews: () => store.reviews,
    pro_gallery_photos: () => store.gallery,
    professional_private: () => store.privates,
    professional_documents: () => store.documents,
    availability: () => store.availability,
    availability_exceptions: () => store.exceptions,
    // Professionals without a numeric base latitude have no row here.
    professional_base_points: () =>
      store.professionals
        .filter(({ base_latitude }) => typeof base_latitude === 'number')
        .map(({ id, base_latitude, base_longitude }) => ({
          professional_id: id,
          latitude: base_latitude,
          longitude: base_longitude,
        })),
  };

  async function answerData(name: string, request: Request): Promise<Reply> {
    const userId = personOf(request);
    // A guest's empty id becomes null for the api.
    const api = new DemoApi(store, () => userId || null);
    // Looked up first, so an added write takes precedence over the table or procedure of that
    // name. Without one, "PATCH professionals" falls through to the reading below and just returns
    // rows.
    const write = server.writes[`${request.method()} ${name}`];
    if (write) return { body: await write(request.postDataJSON() as never, api, userId) };
    const { searchParams } = new URL(request.url());
    if (!name.startsWith('rpc/')) {
      // The demo's tables come before written ones, and an unknown table is empty rather than an
      // error.
      const rows = (tables[name]?.(userId) ?? written[name] ?? []) as Row[];
      return { body: rowsAsked(rows, searchParams) };
    }
    const procedure = server.procedures[name.slice('rpc/'.length)];
    if (!procedure) return missing(name);
    // A call without a body passes an empty object, so that procedures can destructure their
    // parameters.
    const answer = await procedure((request.postDataJSON() ?? {}) as never, api, userId);
    // A long answer is asked for in parts.
    return { body: Array.isArray(answer) ? rowsAsked(answer as Row[], searchParams) : answer };
  }

  /** Each takes a file: into a professional's gallery, or into a chat. */
  async function answerFunction(name: string, request: Request): Promise<Reply> {
    // A journey's own function wins over the built-in ones of the same name.
    const own = server.functions[name];
    if (own) return own(request.postDataJSON() as never);
    const { messages, pro } = new DemoApi(store, () => personOf(request));
    if (name === 'pro-gallery') {
      const caption = new URL(request.url()).searchParams.get('caption') ?? '';
      return { body: { photo: await pro.addGalleryPhoto(fileOf(request).content, caption) } };
    }
    // Files the bytes under the path that the new message carries, so that storage can serve them
    // when the page asks for it. By default they are the request's body.
    const keep = (bucket: string, path: string | null | undefined, file = fileOf(request)) =>
      void storage.files.set(`${bucket}/${path}`, file);
    let message: BookingMessage;
    if (name === 'chat-photo') {
      // The body is the picture itself, so the booking and client ids travel in headers.
      const { 'x-booking-id': booking = '', 'x-client-id': id = '' } = request.headers();
      message = await messages.sendPhoto(booking, fileOf(request).content, id);
      keep('chat-photos', message.photo_path);
    } else if (name === 'chat-video') {
      const { bookingId, clientId, incoming, durationMs } = request.postDataJSON() as {
        bookingId: string;
        clientId: string;
        incoming: string;
        durationMs: number;
      };
      // A video arrives in two steps: the page uploads it to storage first, then calls this
      // function with its path. Without that upload there is nothing to send.
      const file = storage.files.get(`chat-videos/${incoming}`);
      if (!file) return { status: 400, body: { error: 'VIDEO_MISSING' } };
      // "clip.mov" keeps mov; every other ending is treated as mp4.
      const extension = incoming.endsWith('mov') ? 'mov' : 'mp4';
      message = await messages.sendVideo(bookingId, file.content, extension, durationMs, clientId);
      keep('chat-videos', message.video_path, file);
    } else return { status: 404, body: { error: 'NOT_FOUND' } };
    return { body: { message } };
  }

  // The keys are what precedes "/v1/" in the path: "/rest/v1/rpc/get_trip" goes to answerData with
  // "rpc/get_trip".
  const services: Record<string, (name: string, request: Request) => Reply | Promise<Reply>> = {
    '/auth': answerAuth,
    '/rest': answerData,
    '/storage': storage.answer,
    '/functions': answerFunction,
  };

  // The handlers above refer to this object before its declaration, which works because they run
  // only when a request comes in.
  const server = {
    /** Shared by all pages, and open to journeys that need something special in it. */
    store,
    state,
    /** A journey may add its own. */
    procedures: { ...procedures },
    /** What a request such as "PATCH professionals" does with its row; others change nothing. */
    writes: {} as Record<string, Procedure>,
    /** Server functions that a journey adds. */
    functions: {} as Record<string, (given: never) => Reply>,
    /** By bucket and path. */
    files: storage.files,

    /** What the link of a reset mail ends with. */
    recoveryTokens: (id = client.id) => {
      // Carries a full session in the address fragment, so a page opened with it can sign in as
      // that account.
      const { access_token, refresh_token } = session(id);
      return `#access_token=${access_token}&refresh_token=${refresh_token}&type=recovery`;
    },

    /** Stores a row of a table that the demo lacks, and tells the pages that listen to it. */
    write: (table: string, row: Row) => {
      const rows = (written[table] ??= []);
      const former = rows.find(({ id }) => id === row.id);
      // An existing row is changed in place and keeps the fields that the new one omits; a new row
      // is copied, so later changes to the caller's object do not reach the table.
      const record = former ? Object.assign(former, row) : { ...row };
      if (!former) rows.push(record);
      channels.tellChange(former ? 'UPDATE' : 'INSERT', table, record);
      return record;
    },

    answer: async (route: Route) => {
      // Aborting makes the page see a network failure, not a reply with an error status.
      if (!state.isReachable) return route.abort('internetdisconnected');
      const request = route.request();
      const [service = '', name = ''] = new URL(request.url()).pathname.split('/v1/');
      let reply: Reply;
      try {
        // Names are decoded so that a file whose path holds a space or an accent matches its key
        // in the map. An address of no known service gets an empty reply.
        reply = (await services[service]?.(decodeURIComponent(name), request)) ?? {};
      } catch (failure) {
        // Whatever a handler throws becomes status 400, with the code under both `message` and
        // `error`, so either field can be read for it.
        const { code } = toApiError(failure);
        reply = { status: 400, body: { message: code, error: code } };
      }
      // A bare {} means status 200 with the JSON text null; a file goes out as its own bytes and
      // type instead.
      const { status = 200, body = null, file } = reply;
      return route.fulfill({
        status,
        headers: { 'access-control-allow-origin': '*' },
        contentType: file?.type ?? 'application/json',
        body: file?.content ?? JSON.stringify(body),
      });
    },

    connect: channels.connect,
  };
  return server;
}
