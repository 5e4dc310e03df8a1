/*
 * Keeps a client's favourite professionals and category alerts in the shared store. Favourites are
 * rows with a date, alerts are plain keys in a set, and both belong to the signed-in user. Adding
 * or removing twice leaves the same state as doing it once.
 */
import type { CustomerActionsApi } from '@/core/api/contract';
import { fail } from '../store/fail';
import type { DemoFrame } from '../frame';
import { publicProfessional } from '../rules/publicProfessional';
import { iso } from '../store/rows';

type FavoritesApi = Pick<
  CustomerActionsApi,
  'listFavorites' | 'addFavorite' | 'removeFavorite' | 'getCategoryAlert' | 'setCategoryAlert'
>;

/** The professionals a client keeps, and the categories whose opening they wait for. */
export const demoCustomerFavorites = ({ store, user }: DemoFrame): FavoritesApi => ({
  listFavorites: async () => {
    const userId = user().id;
    // Rows are added at the end, so reversing the filtered copy puts the newest first. A
    // professional who is no longer approved is left out, but the row stays and shows again after
    // a new approval.
    return store.favorites
      .filter((row) => row.user_id === userId)
      .reverse()
      .flatMap((row) => {
        const professional = store.professional(row.professional_id);
        return professional?.status === 'approved' ? publicProfessional(professional) : [];
      });
  },

  addFavorite: async (professionalId) => {
    const userId = user().id;
    if (store.professional(professionalId)?.status !== 'approved') fail('NOT_FOUND');
    const isKept = store.favorites.some(
      (row) => row.user_id === userId && row.professional_id === professionalId,
    );
    // A repeated add keeps the first row and its date.
    if (isKept) return;
    store.favorites.push({ user_id: userId, professional_id: professionalId, created_at: iso() });
  },

  removeFavorite: async (professionalId) => {
    const userId = user().id;
    // A row goes only if both the user and the professional match.
    store.favorites = store.favorites.filter(
      (row) => row.user_id !== userId || row.professional_id !== professionalId,
    );
  },

  getCategoryAlert: async (categoryId) => store.categoryAlerts.has(`${user().id}:${categoryId}`),

  setCategoryAlert: async (categoryId, on, zoneId) => {
    // One key for each client and category, in the same form that getCategoryAlert looks up.
    const alert = `${user().id}:${categoryId}`;
    if (!store.categories.some((row) => row.id === categoryId)) fail('NOT_FOUND');
    if (zoneId && !store.zones.some((row) => row.id === zoneId)) fail('NOT_FOUND');
    if (on) store.categoryAlerts.add(alert);
    else store.categoryAlerts.delete(alert);
    return on;
  },
});
