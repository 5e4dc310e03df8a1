import type { CustomerBookingApi } from '@/core/api/contract';
import type { AddressInput } from '@/core/api/records';
import { isLost } from '@/core/domain/errors';
import type { HostedFrame } from '../frame';
import { run } from '../run';

type AddressesApi = Pick<CustomerBookingApi, 'listAddresses' | 'saveAddress' | 'deleteAddress'>;

/** Without a latitude nothing is said of the position, so a stored one stays. */
function positionOf({ latitude, longitude, accuracy_m }: AddressInput) {
  if (latitude != null && longitude != null) {
    const located_at = new Date().toISOString();
    return { latitude, longitude, accuracy_m: accuracy_m ?? null, located_at };
  }
  if (latitude !== null) return {};
  return { latitude: null, longitude: null, accuracy_m: null, located_at: null };
}

export function hostedAddresses({ db, uid }: HostedFrame): AddressesApi {
  const addresses = () => db.from('addresses');

  return {
    listAddresses: async () =>
      run(
        addresses()
          .select()
          .eq('user_id', await uid())
          .order('is_default', { ascending: false })
          .order('created_at'),
      ),

    saveAddress: async (input) => {
      const userId = await uid();
      const { id, label, line1, details, zone_id, is_default } = input;
      const row = {
        label,
        line1,
        details: details || null,
        zone_id,
        ...positionOf(input),
        ...(is_default !== undefined && { is_default }),
      };

      // First, since the server may allow one default only.
      const replaced = is_default
        ? await run<{ id: string }[]>(
            addresses()
              .update({ is_default: false })
              .eq('user_id', userId)
              .eq('is_default', true)
              .select('id'),
          )
        : [];
      try {
        const saved = id
          ? addresses().update(row).eq('id', id)
          : addresses().insert({ ...row, user_id: userId });
        return await run(saved.select().single());
      } catch (failure) {
        // After a lost answer the new default may stand, and there is but one.
        const undone = isLost(failure) ? [] : replaced;
        for (const former of undone) {
          // Whether or not this works, the caller has to hear of the first failure.
          await addresses().update({ is_default: true }).eq('id', former.id);
        }
        throw failure;
      }
    },

    deleteAddress: (id) => run(addresses().delete().eq('id', id)),
  };
}
