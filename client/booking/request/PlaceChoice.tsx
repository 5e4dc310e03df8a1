/*
 * Lists the client's addresses as a radio group and offers two ways to add another, from the
 * current position or from a map. A pick writes `addressId` to the draft, while adding leaves for
 * the address editor. For a service whose place is a point on the map, the title changes, a hint
 * appears and the editor is given a label.
 */
import { useRouter } from 'expo-router';
import { StyleSheet, View } from 'react-native';

import { addressReaderLabel } from '@/shell/ui/readerLabels';
import { PickRow } from '@/shell/ui/PickRow';
import type { Address } from '@/core/api/records';
import { placeIsMap, placeOf } from '@/core/domain/places';
import { spacing } from '@/core/domain/theme';
import type { Service } from '@/core/domain/types';
import { useI18n } from '@/core/i18n/I18nProvider';
import { addressLabel } from '@/core/i18n/localizedContent';
import { Button, Icon, Notice, Section, T } from '@/shell/ui';

import type { ChangeDraft } from './useRequestDraft';
import type { RequestPlace } from './useRequestPlace';

export interface PlaceChoiceProps {
  service: Service;
  place: RequestPlace;
  change: ChangeDraft;
}

/** To which of the client's addresses the professional comes. */
export function PlaceChoice({ service, place, change }: PlaceChoiceProps) {
  const { t } = useI18n();
  const router = useRouter();
  // `address` is the current pick and may be absent, in which case no row is selected. An empty
  // list shows a notice instead of the group, and the two add buttons stay available.
  const { addresses, address } = place;
  const isMeetingPoint = placeIsMap(placeOf(service));
  const title = t(isMeetingPoint ? 'place.meetTitle' : 'booking.chooseAddress');

  const addPlace = (pick: 'here' | 'map') => {
    // Taken before navigating, while the list still holds only the earlier addresses: with rows a
    // and b, the draft keeps those two ids whatever the editor adds.
    change({ addressesBefore: addresses.map(({ id }) => id) });
    // Spreading `false` adds nothing, so `label` is passed for a meeting point only.
    router.push({
      pathname: '/addresses/edit',
      params: { pick, ...(isMeetingPoint && { label: t('place.meetLabel') }) },
    });
  };

  return (
    <Section title={title}>
      {isMeetingPoint && (
        <T variant="small" color="textMuted">
          {t('place.meetHint')}
        </T>
      )}
      {addresses.length === 0 ? (
        <Notice tone="neutral" icon="location-outline" text={t('booking.noAddress')} />
      ) : (
        <View role="radiogroup" aria-label={title}>
          {addresses.map((row) => (
            <AddressRow
              key={row.id}
              address={row}
              selected={row.id === address?.id}
              onPress={() => change({ addressId: row.id })}
            />
          ))}
        </View>
      )}
      <View style={styles.actions}>
        <Button
          variant="secondary"
          icon="navigate-outline"
          title={t('place.here')}
          onPress={() => addPlace('here')}
        />
        <Button
          variant="secondary"
          icon="map-outline"
          title={t('place.onMap')}
          onPress={() => addPlace('map')}
        />
      </View>
    </Section>
  );
}

interface AddressRowProps {
  address: Address;
  selected: boolean;
  onPress: () => void;
}

function AddressRow({ address, selected, onPress }: AddressRowProps) {
  const { t } = useI18n();
  // The same translated label is used for the visible text and the spoken one, so the two cannot
  // drift apart.
  const label = addressLabel(address.label, t);
  // Empty parts are dropped before joining: A and B give "A · B", while A alone gives "A" without
  // a stray separator.
  const { line1, details } = address;
  return (
    <PickRow
      label={addressReaderLabel(label, line1, details)}
      selected={selected}
      onPress={onPress}
    >
      <Icon name="location-outline" color="accent" />
      <View style={styles.texts}>
        <T variant="bodyStrong">{label}</T>
        <T variant="small" color="textMuted">
          {[line1, details].filter(Boolean).join(' · ')}
        </T>
      </View>
    </PickRow>
  );
}

const styles = StyleSheet.create({
  actions: { gap: spacing.sm },
  texts: { flex: 1 },
});
