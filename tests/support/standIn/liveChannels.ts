import type { WebSocketRoute } from 'playwright-core';

import { passes, type Row } from './rows';

type Message = [join: string | null, ref: string | null, topic: string, event: string, data: Row];

interface Listener {
  id: number;
  event: string;
  table: string;
  filter?: string;
}

/** One page's seat in a channel. */
interface Member {
  topic: string;
  send: (event: string, data: Row) => void;
  /** Under this name the others see it while it is present. */
  key: string;
  presence: Row | null;
  hearsItself: boolean;
  listeners: Listener[];
}

/** What a page asks for when it joins. */
interface Joining {
  config: {
    presence?: { key?: string };
    broadcast?: { self?: boolean };
    postgres_changes?: Omit<Listener, 'id'>[];
  };
}

/** The service's channels, among all pages of a journey: presence, broadcasts and row changes. */
export function liveChannels() {
  const members = new Set<Member>();
  let lastId = 0;

  const othersOf = (member: Member) =>
    [...members].filter(({ topic }) => topic === member.topic).filter((one) => one !== member);

  const seen = ({ key, presence }: Member): Row =>
    presence ? { [key || 'anonymous']: { metas: [presence] } } : {};

  function showPresence(member: Member, presence: Row | null) {
    const leaves = seen(member);
    member.presence = presence && { ...presence, phx_ref: String(++lastId) };
    const change = { joins: seen(member), leaves };
    for (const one of [member, ...othersOf(member)]) one.send('presence_diff', change);
  }

  function leave(member: Member) {
    if (member.presence) showPresence(member, null);
    members.delete(member);
  }

  function join(topic: string, { config }: Joining, send: Member['send']): Member {
    const listeners = (config.postgres_changes ?? []).map((one) => ({ ...one, id: ++lastId }));
    const member: Member = {
      topic,
      send,
      key: config.presence?.key ?? '',
      presence: null,
      hearsItself: config.broadcast?.self === true,
      listeners,
    };
    members.add(member);
    return member;
  }

  function broadcast(member: Member, data: Row) {
    const hearing = member.hearsItself ? [member, ...othersOf(member)] : othersOf(member);
    for (const one of hearing) one.send('broadcast', { type: 'broadcast', ...data });
  }

  return {
    connect: (socket: WebSocketRoute) => {
      const joined = new Map<string, Member>();
      const say = (message: Message) => socket.send(JSON.stringify(message));

      socket.onClose(() => joined.forEach(leave));
      socket.onMessage((raw) => {
        const [joinRef, ref, topic, event, data] = readMessage(raw);
        const reply = (response: Row = {}) =>
          say([joinRef, ref, topic, 'phx_reply', { status: 'ok', response }]);
        const member = joined.get(topic);

        if (event === 'phx_join') {
          if (member) leave(member);
          const added = join(topic, data as unknown as Joining, (name, content) =>
            say([joinRef, null, topic, name, content]),
          );
          joined.set(topic, added);
          reply({ postgres_changes: added.listeners });
          added.send('presence_state', Object.assign({}, ...othersOf(added).map(seen)) as Row);
          return;
        }
        if (event === 'phx_leave' && member) {
          leave(member);
          joined.delete(topic);
        }
        if (event === 'presence' && member) {
          showPresence(member, data.event === 'track' ? (data.payload as Row) : null);
        }
        if (event === 'broadcast' && member) broadcast(member, data);
        if (event !== 'access_token') reply();
      });
    },

    /** Tells the pages that listen to the table's rows. */
    tellChange: (type: 'INSERT' | 'UPDATE', table: string, record: Row) => {
      const data = {
        schema: 'public',
        table,
        type,
        record,
        old_record: type === 'UPDATE' ? { id: record.id } : {},
        columns: Object.keys(record).map((name) => ({ name, type: 'text' })),
        commit_timestamp: new Date().toISOString(),
        errors: null,
      };
      const hears = ({ event, table: wanted, filter }: Listener) => {
        const [column = '', condition = ''] = filter?.split('=') ?? [];
        const isMeant = (event === '*' || event === type) && wanted === table;
        return isMeant && (!filter || passes(record, [column, condition]));
      };
      for (const { listeners, send } of members) {
        const ids = listeners.filter(hears).map(({ id }) => id);
        if (ids.length > 0) send('postgres_changes', { ids, data });
      }
    },
  };
}

/** Broadcasts come as bytes: seven for the lengths of the texts that follow, and the content last. */
function readMessage(raw: string | Buffer): Message {
  if (typeof raw === 'string') return JSON.parse(raw) as Message;
  let start = 7;
  const [joinRef = '', ref = '', topic = '', event = ''] = [...raw.subarray(1, 6)].map((length) =>
    raw.toString('utf8', start, (start += length)),
  );
  const payload = JSON.parse(raw.toString('utf8', start)) as unknown;
  return [joinRef, ref, topic, 'broadcast', { event, payload }];
}
