/*
 * Answers what a client sees of a salon's staff: cards of the people who may be chosen, and the
 * client's own preferred members. Favourites are lists of member ids in salon.favorites, keyed by
 * the id that user() gives at each call, so what favorite writes shows in the next read.
 */
import type { SalonTeamApi } from '@/core/api/contract';
import type { SalonMember } from '@/core/api/records';
import type { DemoFrame } from '../frame';
import { activeMembers, salonMembers } from '../rules/members';

type FavoritesApi = Pick<SalonTeamApi, 'memberCards' | 'favorites' | 'favorite' | 'favoriteCards'>;

/** Whom of a salon clients may choose, and whom they prefer. */
export function demoSalonFavorites({ store, user }: DemoFrame): FavoritesApi {
  const { salon } = store;
  return {
    memberCards: async (salonId) =>
      store.teamChoice.has(salonId)
        ? salonMembers(store, salonId)
            .filter((member) => member.is_active)
            .map(memberCard)
        : [],

    // Copied, so a caller cannot alter the stored list.
    favorites: async () => [...(salon.favorites.get(user().id) ?? [])],

    favorite: async (memberId, enabled) => {
      const { id } = user();
      const others = (salon.favorites.get(id) ?? []).filter((known) => known !== memberId);
      const isKnown = salon.favorites.get(id)?.includes(memberId);
      // Leaving early keeps a known favourite in its place: enabling a again in [a, b] would
      // otherwise give [b, a].
      if (enabled && isKnown) return;
      salon.favorites.set(id, enabled ? [...others, memberId] : others);
    },

    favoriteCards: async () => {
      const favorites = salon.favorites.get(user().id) ?? [];
      return activeMembers(store)
        .filter(({ member }) => favorites.includes(member.id))
        .map(({ of, member }) => ({
          ...memberCard(member),
          salon_id: of.id,
          salon_name: of.display_name,
        }));
    },
  };
}

const memberCard = ({ id, name, specialty }: SalonMember) => ({ id, name, specialty });
