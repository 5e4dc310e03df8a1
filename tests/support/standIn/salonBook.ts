/*
 * Builds a salon's procedures over a given store, in the same shape as the general record, so that
 * they can be added to it. Some only pass their parameters to the salon or pro api; the others
 * work on the store's clients or on a journal, offers and a theme held in this closure. That state
 * lives as long as the returned object, and each call of salonBookOf starts afresh. The offers are
 * returned as well, so the caller can see what was sent.
 */
import type { ActionLogEntry, ClientDuplicate, DuplicateClient } from '@/core/api/records';
import type { DemoStore } from '@/core/demo/DemoStore';
import { DAY_MS } from '@/core/domain/instants';

import type { Procedure } from './procedures';

interface Merge {
  p_keep: string;
  p_merge: string;
}

interface Program {
  p_salon: string;
  p_target: number;
  p_reward: string;
  p_enabled: boolean;
}

/** What the service does for a salon's clients beyond the demo: merges, offers to all, a journal. */
export function salonBookOf(store: DemoStore) {
  const journal: ActionLogEntry[] = [];
  const offers: string[] = [];
  let theme = 1;

  const cardOf = ({ id, name, number, customer_id }: (typeof store.clients)[number]) => {
    const visits = store.blocks.filter(({ client_id }) => client_id === id).length;
    const card: DuplicateClient = { id, name, client_number: number, visits };
    return { ...card, from_kavo: customer_id !== null };
  };
  /** Same first name, whatever follows it; the older record is kept. */
  const duplicates: Procedure = async (_given, _api, userId): Promise<ClientDuplicate[]> => {
    const [...rest] = store.clients.filter(({ professional_id }) => professional_id === userId);
    const firstName = ({ name }: (typeof rest)[number]) => name.split(' ')[0];
    return rest.flatMap((row, index) => {
      // Only rows before this one are searched, from the front, so three clients named Sara give
      // two pairs that both keep the first. "Older" thus means earlier in the store's list.
      const former = rest.slice(0, index).find((other) => firstName(other) === firstName(row));
      return former ? [{ keep: cardOf(former), merge: cardOf(row), match: 'close' }] : [];
    });
  };
  const merge: Procedure = async ({ p_keep, p_merge }: Merge) => {
    // Both are looked up before anything changes, so an unknown id leaves the store as it was.
    const [kept, gone] = [p_keep, p_merge].map((id) => store.clients.find((row) => row.id === id));
    if (!kept || !gone) throw new Error('NOT_FOUND');
    // Visits are counted by client_id, so the blocks have to move for the kept card to include
    // them.
    for (const block of store.blocks) if (block.client_id === gone.id) block.client_id = kept.id;
    store.clients = store.clients.filter((row) => row !== gone);
    // Newest first. Entries are never removed, so length + 1 gives a fresh id: 1, then 2.
    journal.unshift({
      id: journal.length + 1,
      action: 'clients_merged',
      details: { merged: gone.name, kept: kept.name },
      at: new Date().toISOString(),
      actor: 'Yasmine',
    });
  };
  const themes = () => ({
    themes: [{ id: 2, available: false }],
    selected: theme,
    founder_number: 42,
  });

  const procedures: Record<string, Procedure> = {
    pro_clients_overview: (_given, { pro }) => pro.listClients(),
    salon_clients: (given: { p_salon: string }, { salon }) => salon.clients(given.p_salon),
    salon_client_duplicates: duplicates,
    salon_merge_clients: merge,
    salon_retention: (_given, { salon }) => salon.retention(),
    salon_loyalty_dashboard: (_given, { salon }) => salon.loyaltyDashboard(),
    salon_loyalty_settings: (given: Program, { salon }) =>
      salon.loyalty(given.p_salon, given.p_target, given.p_reward, given.p_enabled),
    salon_offer_status: async () => ({
      recipients: 12,
      last_sent_at: null,
      next_allowed_at: offers.length ? new Date(Date.now() + 7 * DAY_MS).toISOString() : null,
    }),
    // `void` drops the new length that push returns, so the procedure yields undefined.
    salon_send_offer_all: async (given: { p_body: string }) => void offers.push(given.p_body),
    salon_action_log: async () => journal,
    salon_wallet_themes: async () => themes(),
    salon_wallet_theme_set: async (given: { p_theme: number }) => {
      theme = given.p_theme;
      return themes();
    },
  };
  return { procedures, offers };
}
