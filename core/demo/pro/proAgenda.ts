/*
 * Keeps the professional's agenda in the demo store and joins it with the sales and money methods
 * into one API. Entries are either blocks, which only close time, or appointments, which can carry
 * a client, a service and a price. Each method works on the signed-in professional's own rows, and
 * reads return copies. Sales point to entries by id, which is why deleting an entry and marking an
 * absence both look at the sales.
 */
import type { ProAgendaApi } from '@/core/api/contract';
import type { AgendaBlock } from '@/core/api/records';
import { uuid } from '@/core/domain/ids';
import { HOUR_MS, toMs } from '@/core/domain/instants';
import { overlaps } from '@/core/domain/zonedTime';
import { agendaLabel, MAX_AMOUNT_CENTS } from '../rules/agendaEntries';
import { fail } from '../store/fail';
import type { DemoFrame } from '../frame';
import { clone, iso } from '../store/rows';
import { demoProMoney } from './proMoney';
import { demoProSales } from './proSales';

const LONGEST_BLOCK_MS = 14 * HOUR_MS;

export function demoProAgenda(frame: DemoFrame): ProAgendaApi {
  const { store, user, role } = frame;

  // Gives the stored row itself, so callers can change it in place. Another professional's entry
  // fails just like an unknown id.
  const myBlock = (id: string): AgendaBlock => {
    const userId = user().id;
    return (
      store.blocks.find((row) => row.id === id && row.professional_id === userId) ??
      fail('NOT_FOUND')
    );
  };

  return {
    ...demoProSales(frame),
    ...demoProMoney(frame),

    listBlocks: async (from, to) => {
      const { id } = user();
      return clone(
        store.blocks
          .filter((row) => row.professional_id === id)
          .filter((row) => overlaps(row.starts_at, row.ends_at, from, to))
          .sort((a, b) => toMs(a.starts_at) - toMs(b.starts_at)),
      );
    },

    // Checks come before writes, so a refusal leaves the store as it was. Looking up a client by
    // name may add one, and therefore has to stay after the last check that can fail.
    addBlock: async (input) => {
      const { id } = role('professional');
      const { kind, clientId, teamMemberId = null, serviceId = null } = input;
      const isBlock = kind === 'block';

      const start = toMs(input.start);
      const end = toMs(input.end);
      // An entry that has begun is accepted as long as its end is still ahead.
      const isSpan = end > start && end - start <= LONGEST_BLOCK_MS && end > Date.now();
      if (!isSpan) fail('INVALID_BLOCK');
      const isMember = store.team.some(
        (row) => row.id === teamMemberId && row.professional_id === id && row.is_active,
      );
      if (teamMemberId !== null && !isMember) fail('NOT_FOUND');
      // A block without a member closes the time for everyone.
      const isWide = isBlock && teamMemberId === null;
      if (!store.slotFree(id, start, end, null, teamMemberId, isWide)) fail('SLOT_CONFLICT');

      let price = input.priceCents ?? null;
      if (isBlock && (serviceId !== null || price !== null)) fail('INVALID_BLOCK');
      if (serviceId !== null) {
        const offer =
          store.proServices.find(
            (row) => row.professional_id === id && row.service_id === serviceId,
          ) ?? fail('NOT_FOUND');
        // Only a missing price is filled in. With an offer at 20,000, an explicit 0 stays 0 and
        // the appointment is free.
        price ??= offer.price_cents;
      }
      // Null passes, since an entry may have no price at all.
      if (price !== null && !(Number.isInteger(price) && price >= 0 && price <= MAX_AMOUNT_CENTS)) {
        fail('INVALID_AMOUNT');
      }

      let label = agendaLabel(input.label);
      let client: string | null = null;
      if (!isBlock && clientId) {
        const record =
          store.clients.find((row) => row.id === clientId && row.professional_id === id) ??
          fail('NOT_FOUND');
        client = record.id;
        // A label that was typed in wins over the name on record.
        label ||= record.name;
      } else if (!isBlock) {
        client = store.clientForName(id, label);
      }

      const block: AgendaBlock = {
        id: uuid(),
        professional_id: id,
        starts_at: iso(start),
        ends_at: iso(end),
        kind,
        label,
        created_at: iso(),
        client_id: client,
        team_member_id: teamMemberId,
        service_id: serviceId,
        price_cents: price,
      };
      store.blocks.push(block);
      return clone(block);
    },

    deleteBlock: async (id) => {
      const block = myBlock(id);
      store.blocks = store.blocks.filter((row) => row !== block);
      // Sales outlive their entry, so the money stays in the totals. Only the link is cleared, or
      // it would point to a row that is gone.
      for (const sale of store.sales) if (sale.block_id === id) sale.block_id = null;
    },

    markNoShow: async (id, absent) => {
      const block = myBlock(id);
      if (block.kind !== 'appointment') fail('NOT_FOUND');
      if (toMs(block.starts_at) > Date.now()) fail('ATTENDANCE_TOO_EARLY');
      // A voided sale does not count as payment, so the absence can be marked again after a sale
      // is voided.
      const isPaid = store.sales.some((row) => row.block_id === id && !row.voided_at);
      if (absent && isPaid) fail('ALREADY_PAID');
      block.no_show_at = absent ? iso() : null;
    },
  };
}
