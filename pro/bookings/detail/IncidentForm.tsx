import { StyleSheet, View } from 'react-native';

import { api } from '@/core/api/backend';
import type { DisputeCategory } from '@/core/api/records';
import { spacing } from '@/core/domain/theme';
import { Button, Chip, T } from '@/shell/ui';

import { useProLang } from '../useProLang';
import { useBookingDetail } from './BookingDetailContext';
import { Form, FormField } from './Form';

const CATEGORIES: readonly DisputeCategory[] = ['behavior', 'payment', 'damage', 'price', 'other'];
const LEAST_LENGTH = 10;

export function IncidentForm() {
  const { tx, t } = useProLang();
  const { booking, drafts, edit, busy, act } = useBookingDetail();
  const { incidentCategory: chosen } = drafts;
  const description = drafts.incidentText.trim();

  const send = async () => {
    const report = () => api.pro.reportIncident(booking.id, chosen, description);
    if (await act('incident', report)) edit({ incidentText: '' });
  };

  return (
    <Form name="incident" label={tx.incident}>
      <T variant="caption">{tx.incidentKind}</T>
      <View role="radiogroup" aria-label={tx.incidentKind} style={styles.chips}>
        {CATEGORIES.map((category) => (
          <Chip
            key={category}
            radio
            label={t(`booking.disputeCategory.${category}`)}
            selected={category === chosen}
            onPress={() => edit({ incidentCategory: category })}
          />
        ))}
      </View>
      <FormField
        multiline
        maxLength={2000}
        label={tx.incidentDesc}
        value={drafts.incidentText}
        onChangeText={(incidentText) => edit({ incidentText })}
      />
      <Button
        variant="danger"
        title={tx.sendIncident}
        disabled={description.length < LEAST_LENGTH}
        disabledReason
        loading={busy === 'incident'}
        onPress={() => void send()}
      />
    </Form>
  );
}

const styles = StyleSheet.create({
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.sm, marginBottom: spacing.sm },
});
