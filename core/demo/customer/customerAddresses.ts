/*
 * Lists, saves and deletes the addresses of the signed-in user, whose id limits what each call can
 * reach. Seeded texts are stored in a form that demoNow turns into the shown text; listing applies
 * it, and saving uses keepSeeded to recognise such a text when it comes back unchanged.
 */
import type { CustomerBookingApi } from '@/core/api/contract';
import type { Address } from '@/core/api/records';
import { uuid } from '@/core/domain/ids';
import { demoNow } from '../seed/demoTexts';
import type { DemoFrame } from '../frame';
import { clone, iso } from '../store/rows';

type AddressesApi = Pick<CustomerBookingApi, 'listAddresses' | 'saveAddress' | 'deleteAddress'>;

/** A seeded text that comes back as it was shown must still follow the language later. */
const keepSeeded = <Text extends string | null>(stored: Text, given: Text): Text =>
  given === demoNow(stored) ? stored : given;

export const demoCustomerAddresses = ({ store, user }: DemoFrame): AddressesApi => ({
  listAddresses: async () => {
    const userId = user().id;
    return (
      store.addresses
        .filter((row) => row.user_id === userId)
        // The rest stays in the order of its creation.
        .sort((a, b) => Number(b.is_default) - Number(a.is_default))
        .map((row) => ({
          ...clone(row),
          label: demoNow(row.label),
          line1: demoNow(row.line1),
          details: demoNow(row.details),
        }))
    );
  },

  saveAddress: async (input) => {
    const userId = user().id;
    const own = store.addresses.filter((row) => row.user_id === userId);
    // The old default is cleared first; the saved address receives its own mark further down, so
    // it isn't wiped again.
    if (input.is_default) for (const row of own) row.is_default = false;

    // Only the user's own rows are searched. An id that belongs to someone else leads to a new
    // address with a new id.
    const known = own.find((row) => row.id === input.id);
    const address: Address = known ?? {
      id: uuid(),
      user_id: userId,
      label: '',
      line1: '',
      details: null,
      zone_id: input.zone_id,
      is_default: own.length === 0,
      latitude: null,
      longitude: null,
      accuracy_m: null,
      located_at: null,
      created_at: iso(),
    };
    address.label = keepSeeded(address.label, input.label);
    address.line1 = keepSeeded(address.line1, input.line1);
    address.details = keepSeeded(address.details, input.details || null);
    address.zone_id = input.zone_id;
    // Left out, the mark stays as it was; for a new address that means default only if it is the
    // first.
    if (input.is_default !== undefined) address.is_default = input.is_default;
    // Undefined keeps the stored position, while null erases it together with the time it was
    // taken.
    if (input.latitude !== undefined) {
      address.latitude = input.latitude;
      address.longitude = input.longitude ?? null;
      address.accuracy_m = input.accuracy_m ?? null;
      address.located_at = input.latitude === null ? null : iso();
    }
    if (!known) store.addresses.push(address);
    return clone(address);
  },

  deleteAddress: async (id) => {
    const userId = user().id;
    // A row goes only if both its id and its owner match; an unknown id changes nothing.
    store.addresses = store.addresses.filter((row) => row.id !== id || row.user_id !== userId);
  },
});
