/*
 * Keeps a salon's stamp-card program and answers both sides from it: the salon sets the terms,
 * redeems and makes offers, while the customer reads their cards. Terms sit in salon.rewards under
 * the salon's id, whereas redeemed visits and preferences sit under the client record's id. Visits
 * are counted afresh by stampedVisits, so redeeming does not lower them but raises the amount to
 * subtract. The dashboard, bulk offers and sending figures are fixed answers.
 */
import type { SalonLoyaltyApi } from '@/core/api/contract';
import { maskContacts } from '@/core/domain/contacts/maskContacts';
import { fail } from '../store/fail';
import type { DemoFrame } from '../frame';
import { clone } from '../store/rows';
import { ownClient } from '../rules/salonClientRecords';
import { stampedVisits } from '../rules/stampedVisits';

/** Stamp cards, and offers to those who agreed to them. */
export function demoSalonLoyalty({ store, user }: DemoFrame): SalonLoyaltyApi {
  const { salon } = store;
  return {
    loyalty: async (salonId, target, reward, enabled) => {
      if (salonId !== user().id) fail('FORBIDDEN');
      salon.rewards.set(salonId, { target, reward, enabled });
    },

    redeem: async (clientId) => {
      const row = ownClient(store, user().id, clientId);
      const program = salon.rewards.get(row.professional_id);
      const redeemed = salon.redeemed.get(clientId) ?? 0;
      // redeemed counts visits used up, not rewards given. With a target of 10, 23 visits and 10
      // redeemed, 13 remain and the reward is due; redeemed becomes 20, the 3 left are too few and
      // the next call fails.
      if (!program?.enabled || stampedVisits(store, row) - redeemed < program.target) {
        fail('REWARD_NOT_READY');
      }
      salon.redeemed.set(clientId, redeemed + program.target);
    },

    myCards: async () => {
      const userId = user().id;
      return store.clients
        .filter((row) => row.customer_id === userId)
        .map((row) => {
          const program = salon.rewards.get(row.professional_id);
          return {
            id: row.id,
            name: row.name,
            client_number: row.number,
            salon_name: store.professional(row.professional_id)?.display_name ?? '',
            consent: salon.consents.has(row.id),
            ...salon.preferences.get(row.id),
            loyalty: program?.enabled
              ? {
                  ...program,
                  visits: stampedVisits(store, row),
                  redeemed: salon.redeemed.get(row.id) ?? 0,
                }
              : null,
          };
        });
    },

    retention: async () => {
      const salonId = user().id;
      return {
        clients: store.clients.filter((row) => row.professional_id === salonId).length,
        returning: 0,
        due: 0,
        rewards: 0,
        loyalty: clone(salon.rewards.get(salonId) ?? null),
      };
    },

    offer: async (clientId, body) => {
      const row = ownClient(store, user().id, clientId);
      const salonId = row.professional_id;
      // An offer needs both a linked account to receive it and the client's marketing preference;
      // a client with no stored preferences counts as not agreeing.
      if (!row.customer_id || !salon.preferences.get(clientId)?.marketing) fail('CONSENT_REQUIRED');
      store.notify(
        row.customer_id,
        'salon_marketing',
        store.professional(salonId)?.display_name ?? '',
        maskContacts(body),
        null,
        { salon_id: salonId },
      );
    },

    // Nothing is sent by itself in the demo, nor to everybody at once.
    loyaltyNotifs: async () => {},
    loyaltyDashboard: async () => ({
      active_cards: 0,
      visits_month: 0,
      returned_clients: 0,
      rewards_given: 0,
      rewards_month: 0,
      absence_sent_month: 0,
      offers_sent_month: 0,
    }),
    // The spread comes after days and enabled, so stored settings replace 30 and false, and before
    // the sent counts, which stay 0.
    absenceGet: async () => ({
      days: 30,
      enabled: false,
      ...salon.absences.get(user().id),
      sent_total: 0,
      sent_month: 0,
    }),
    absenceSet: async (days, enabled) => void salon.absences.set(user().id, { days, enabled }),
    offerAll: async () => ({ sent: 0, skipped: 0 }),
    offerStatus: async () => ({ recipients: 0, last_sent_at: null, next_allowed_at: null }),
  };
}
