import { createServer, type IncomingMessage } from 'node:http';
import type { AddressInfo } from 'node:net';
import { runInThisContext } from 'node:vm';

import { createClient } from '@supabase/supabase-js';

import { SupabaseApi } from './SupabaseApi';

export interface Request {
  /** Such as "GET zones?select=*" or "POST rpc/join"; auth requests begin with "auth/". */
  line: string;
  /** The same address as it was sent, with its escapes. */
  url: string;
  headers: IncomingMessage['headers'];
  /** Parsed when it is JSON. */
  body: unknown;
}

export interface Reply {
  status?: number;
  headers?: Record<string, string>;
  body?: unknown;
}

type Answer = Reply | ((request: Request) => Reply | Promise<Reply>);

// Tests get a phone's fetch, which needs a phone; outside them, Node still has its own.
globalThis.fetch = runInThisContext('fetch') as typeof fetch;

const USER = { id: 'me', email: 'samira@example.org', aud: 'authenticated', user_metadata: {} };

function session() {
  const part = (value: object) => Buffer.from(JSON.stringify(value)).toString('base64url');
  const expires_at = Math.floor(Date.now() / 1000) + 3600;
  const claims = part({ sub: USER.id, exp: expires_at });
  const access_token = `${part({ alg: 'HS256', typ: 'JWT' })}.${claims}.c2lnbmF0dXJl`;
  const refresh_token = 'refresh';
  return {
    access_token,
    refresh_token,
    token_type: 'bearer',
    expires_in: 3600,
    expires_at,
    user: USER,
  };
}

async function readRequest(message: IncomingMessage): Promise<Request> {
  const chunks: Buffer[] = [];
  for await (const chunk of message) chunks.push(chunk as Buffer);
  const raw = Buffer.concat(chunks);
  const isJson = message.headers['content-type']?.includes('json');
  const url = message.url ?? '';
  const path = decodeURIComponent(url.replace(/\+/g, ' '));
  return {
    line: `${message.method} ${path.replace(/^\/(rest\/v1|storage\/v1\/object|(?=auth)|functions\/v1)\/?/, '')}`,
    url,
    headers: message.headers,
    body: isJson && raw.length > 0 ? JSON.parse(raw.toString()) : raw,
  };
}

/** The real client on a server of this machine, which notes what it is asked. */
export async function openHosted() {
  const answers: [start: string, answer: Answer][] = [];
  const requests: Request[] = [];
  const authReplies: Record<string, () => unknown> = { token: session, user: () => USER };

  const server = createServer((message, response) => {
    void readRequest(message).then(async (request) => {
      requests.push(request);
      const found = answers.find(([start]) => request.line.startsWith(start))?.[1];
      const auth = authReplies[/ auth\/v1\/(\w+)/.exec(request.line)?.[1] ?? ''];
      const own = typeof found === 'function' ? await found(request) : found;
      const reply = own ?? { body: auth?.() };
      // Status 0: the connection is lost before any answer.
      if (reply.status === 0) return message.socket.destroy();
      response.writeHead(reply.status ?? 200, {
        'content-type': 'application/json',
        ...reply.headers,
      });
      return response.end(JSON.stringify(reply.body ?? []));
    });
  });
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));
  const { port } = server.address() as AddressInfo;
  const client = createClient(`http://127.0.0.1:${port}`, 'publishable-key', {
    auth: { autoRefreshToken: false, persistSession: false },
    // Node has no socket of its own in older versions; nothing here listens for changes.
    realtime: { transport: class {} as unknown as typeof WebSocket },
  });

  return {
    api: new SupabaseApi(client),
    client,
    signIn: () => client.auth.signInWithPassword({ email: USER.email, password: 'secret' }),
    /** How requests are answered whose line begins so; the latest word counts. */
    answer: (start: string, answer: Answer) => void answers.unshift([start, answer]),
    /** What was asked since the last time, sign-in aside. */
    sent: () => requests.splice(0).filter(({ line }) => !line.includes(' auth/')),
    forget: () => {
      answers.length = 0;
      requests.length = 0;
    },
    close: () => {
      server.closeAllConnections();
      return new Promise((resolve) => server.close(resolve));
    },
  };
}

export type Hosted = Awaited<ReturnType<typeof openHosted>>;
