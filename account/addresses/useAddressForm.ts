import { useRef, useState } from 'react';

import type { PickerPoint } from '@/market/map/LocationPicker';
import type { Address } from '@/core/api/records';
import { parsePlaceDetails, wholePlaceDetails } from '@/core/domain/placeDetails';
import type { Zone } from '@/core/domain/types';
import { addressSchema, fieldErrors } from '@/core/domain/validation';
import { useI18n } from '@/core/i18n/I18nProvider';
import { isTextKey } from '@/core/i18n/translate';

/** The address that the form opens with; without an id, a new one. */
export type AddressDraft = Pick<Address, 'label' | 'line1' | 'details' | 'zone_id'> &
  Partial<Pick<Address, 'id' | 'latitude' | 'longitude' | 'accuracy_m'>>;

type AddressField = 'label' | 'line1' | 'details' | 'zone_id';

/** The form's content. Taken from the address once: reading it again changes nothing typed. */
export function useAddressForm(address: AddressDraft) {
  const { t, locale } = useI18n();
  const [id] = useState(address.id);
  const [values, setValues] = useState(() => ({
    label: address.label,
    line1: address.line1,
    zone_id: address.zone_id,
    ...parsePlaceDetails(address.details),
  }));
  const [position, setPosition] = useState(() => positionOf(address));
  const [errors, setErrors] = useState<Record<string, string>>({});
  const [foundZone, setFoundZone] = useState<Zone | 'outside' | null>(null);
  const [streetHint, setStreetHint] = useState<'read' | 'unread' | null>(null);
  const isStreetTheirs = useRef(address.line1 !== '');

  const change = (changed: Partial<typeof values>) =>
    setValues((before) => ({ ...before, ...changed }));
  const clearError = (field: AddressField) =>
    setErrors(({ [field]: _cleared, ...others }) => others);

  return {
    isNew: id === undefined,
    values,
    change,
    position,
    foundZone,
    streetHint,

    errorOf: (field: AddressField): string | undefined => {
      const key = errors[field];
      return key && t(isTextKey(key) ? key : 'validation.invalid');
    },

    chooseZone: (zone_id: string) => {
      change({ zone_id });
      clearError('zone_id');
    },

    typeStreet: (line1: string) => {
      isStreetTheirs.current = true;
      setStreetHint(null);
      change({ line1 });
      clearError('line1');
    },

    /** A street read on the map never replaces one that the client wrote. */
    readStreet: (line1: string | null) => {
      if (isStreetTheirs.current) return;
      setStreetHint(line1 ? 'read' : 'unread');
      if (line1) change({ line1 });
    },

    movePin: (point: PickerPoint | null, zone: Zone | null) => {
      setPosition(point);
      setFoundZone(point && (zone ?? 'outside'));
      if (zone) change({ zone_id: zone.id });
    },

    /** What to save; otherwise the fields that are wrong, which then show why. */
    check: () => {
      const { label, line1, zone_id } = values;
      const details = wholePlaceDetails(values, locale);
      const checked = addressSchema.safeParse({ label, line1, details, zone_id });
      const wrong = fieldErrors(checked);
      setErrors(wrong);
      if (!checked.success) return { wrong };

      const { latitude = null, longitude = null, accuracy_m = null } = position ?? {};
      // Nulls, so that a position which was removed here is forgotten there.
      return { input: { ...checked.data, id, latitude, longitude, accuracy_m } };
    },
  };
}

export type AddressFormState = ReturnType<typeof useAddressForm>;

function positionOf({ latitude, longitude, accuracy_m }: AddressDraft): PickerPoint | null {
  if (latitude == null || longitude == null) return null;
  return { latitude, longitude, accuracy_m: accuracy_m ?? null };
}
