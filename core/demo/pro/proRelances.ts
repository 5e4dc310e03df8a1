import type { ProPeopleApi } from '@/core/api/contract';
import { RELANCE_TEMPLATES, type RelanceTemplate } from '@/core/domain/relanceTemplates';
import { effectiveStatus, isActive } from '@/core/domain/bookingStatus';
import { contactFieldProblem } from '@/core/domain/contacts/contactGuard';
import type { KnownErrorCode } from '@/core/domain/errors';
import { uuid } from '@/core/domain/ids';
import { DAY_MS, toMs } from '@/core/domain/instants';
import { localDay } from '@/core/domain/zonedTime';
import type { DemoStore } from '../DemoStore';
import type { ClientRow, RelanceRow } from '../store/rowTypes';
import { fail } from '../store/fail';
import type { DemoFrame } from '../frame';
import { iso } from '../store/rows';

type RelancesApi = Pick<ProPeopleApi, 'relanceStatus' | 'sendRelance' | 'relanceStats'>;

const SPACING_MS = 30 * DAY_MS;
const MAX_PER_DAY = 20;
const MAX_TEXT = 160;
const COUNTED_MS = 90 * DAY_MS;
const FOLLOWED_MS = 14 * DAY_MS;

const texts: Readonly<Record<RelanceTemplate, string>> = {
  miss: 'Ça fait un moment ! Réservez votre prochain rendez-vous en un geste.',
  slot: 'De nouveaux créneaux sont libres. Choisissez votre heure en un geste.',
  next: 'Votre prochaine séance ? Réservez quand vous voulez, en un geste.',
};

/** Messages by which a professional invites a past client to come back. */
export function demoProRelances({ store, approvedPro }: DemoFrame): RelancesApi {
  const sentBy = (professionalId: string): RelanceRow[] =>
    store.relances.filter((row) => row.professional_id === professionalId);
  const find = (professionalId: string, clientId: string): ClientRow =>
    store.clients.find((row) => row.id === clientId && row.professional_id === professionalId) ??
    fail('NOT_FOUND');

  return {
    relanceStatus: async (clientId) => {
      const { id } = approvedPro();
      const client = find(id, clientId);
      const reason = relanceProblem(store, client);
      const last_at =
        sentBy(id)
          .filter(
            (row) =>
              row.client_id === clientId ||
              (client.customer_id !== null && row.customer_id === client.customer_id),
          )
          .at(-1)?.created_at ?? null;
      return {
        can: reason === null,
        reason,
        last_at,
        next_at: reason === 'RELANCE_TOO_SOON' && last_at ? iso(toMs(last_at) + SPACING_MS) : null,
      };
    },

    sendRelance: async (clientId, template, text = '') => {
      const { id } = approvedPro();
      if (!RELANCE_TEMPLATES.includes(template)) fail('VALIDATION');
      const note = text.replace(/\s+/g, ' ').trim();
      if (note.length > MAX_TEXT) fail('RELANCE_TEXT_TOO_LONG');
      if (contactFieldProblem('note', note)) fail('CONTACT_BLOCKED');
      const client = find(id, clientId);
      const problem = relanceProblem(store, client);
      if (problem) fail(problem);
      // Without an account there was no visit either, and so a problem.
      const customer_id = client.customer_id ?? fail('RELANCE_NO_VISIT');

      const relance: RelanceRow = {
        id: uuid(),
        professional_id: id,
        client_id: clientId,
        customer_id,
        template,
        note: note || null,
        created_at: iso(),
      };
      store.relances.push(relance);
      const professional = store.professional(id);
      const slug = professional?.public_slug;
      store.notify(
        customer_id,
        'pro_relance',
        `Un message de ${professional?.display_name}`,
        texts[template] + (note && ` « ${note} »`),
        null,
        { professional_id: id, ...(slug && { slug }), relance_id: relance.id },
      );
    },

    relanceStats: async () => {
      const { id } = approvedPro();
      const now = Date.now();
      const sent = sentBy(id).filter((row) => toMs(row.created_at) > now - COUNTED_MS);
      const bookings = store.bookingsOfPro(id);
      const booked = sent.filter((row) => {
        const at = toMs(row.created_at);
        return bookings.some(({ customer_id, created_at }) => {
          if (customer_id !== row.customer_id) return false;
          const after = toMs(created_at) - at;
          return after > 0 && after <= FOLLOWED_MS;
        });
      });
      return { sent: sent.length, booked: booked.length };
    },
  };
}

/** Why a client may not be written to now. */
function relanceProblem(store: DemoStore, client: ClientRow): KnownErrorCode | null {
  const { professional_id, customer_id } = client;
  const statuses = store
    .bookingsOfPro(professional_id)
    .filter((row) => row.customer_id === customer_id)
    .map((row) => effectiveStatus(row));
  if (!statuses.includes('completed')) return 'RELANCE_NO_VISIT';

  const account = store.profile(customer_id);
  const isWilling =
    account?.status === 'active' &&
    account.rebook_reminders !== false &&
    !store.isBlocked(customer_id, professional_id);
  if (!isWilling) return 'RELANCE_NOT_ALLOWED';
  if (statuses.some(isActive)) return 'RELANCE_BOOKING_PENDING';

  const now = Date.now();
  const sent = store.relances.filter((row) => row.professional_id === professional_id);
  const isRecent = (row: RelanceRow) => toMs(row.created_at) > now - SPACING_MS;
  if (sent.some((row) => row.customer_id === customer_id && isRecent(row))) {
    return 'RELANCE_TOO_SOON';
  }
  const today = localDay(now);
  const sentToday = sent.filter((row) => localDay(row.created_at) === today);
  return sentToday.length >= MAX_PER_DAY ? 'RELANCE_DAILY_LIMIT' : null;
}
