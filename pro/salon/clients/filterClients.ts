import type { ProClientRecord, SalonClientRecord } from '@/core/api/records';
import { readOncePerRecord } from '@/core/domain/readOncePerRecord';
import { normalizeSearch } from '@/core/domain/search';

export const MAX_QUERY = 60;

export type SalonClientsById = ReadonlyMap<string, SalonClientRecord>;

/** The clients whose name, or what the salon's record adds to it, holds the query. */
export function filterClients(
  clients: readonly ProClientRecord[],
  records: SalonClientsById,
  query: string,
): readonly ProClientRecord[] {
  const asked = normalizeSearch(query.trim().slice(0, MAX_QUERY));
  if (!asked) return clients;
  return clients.filter((client) => searchedText(client, records).includes(asked));
}

/** Folded once for each answer: that takes far longer than searching. */
export function searchedText(client: ProClientRecord, records: SalonClientsById): string {
  const record = records.get(client.id);
  return record ? textOfRecord(record) : textOfClient(client);
}

const textOfClient = readOncePerRecord<ProClientRecord, string>(['name'], ({ name }) =>
  normalizeSearch(name),
);

const textOfRecord = readOncePerRecord<SalonClientRecord, string>(
  ['name', 'client_number', 'tags'],
  ({ name, client_number, tags }) => normalizeSearch([name, client_number, ...tags].join(' ')),
);
