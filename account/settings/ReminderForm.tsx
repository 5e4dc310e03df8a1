import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { reminderMinutes, type ReminderUnit } from '@/core/domain/reminders';
import { spacing } from '@/core/domain/theme';
import { useI18n } from '@/core/i18n/I18nProvider';
import { Button, Card, Chip, Input } from '@/shell/ui';

const units = [
  ['minutes', 'settings.unitMinutes'],
  ['hours', 'settings.unitHours'],
  ['days', 'settings.unitDays'],
] as const satisfies readonly (readonly [ReminderUnit, string])[];

export interface ReminderFormProps {
  isSaving: boolean;
  onAdd: (minutes: number) => Promise<void>;
  onCancel: () => void;
}

export function ReminderForm({ isSaving, onAdd, onCancel }: ReminderFormProps) {
  const { t } = useI18n();
  const [amount, setAmount] = useState('30');
  const [unit, setUnit] = useState<ReminderUnit>('minutes');
  const [isInvalid, setIsInvalid] = useState(false);

  const add = () => {
    const minutes = reminderMinutes(amount, unit);
    setIsInvalid(minutes === null);
    if (minutes !== null) void onAdd(minutes);
  };

  return (
    <Card>
      <Input
        label={t('settings.reminderDelay')}
        value={amount}
        onChangeText={(text) => {
          setAmount(text);
          setIsInvalid(false);
        }}
        // The plain digits of some phones have no comma.
        keyboardType="decimal-pad"
        maxLength={4}
        error={isInvalid ? t('settings.reminderInvalid') : undefined}
      />
      <View role="radiogroup" aria-label={t('settings.reminderDelay')} style={styles.line}>
        {units.map(([value, label]) => (
          <Chip
            key={value}
            radio
            label={t(label)}
            selected={unit === value}
            onPress={() => {
              setUnit(value);
              setIsInvalid(false);
            }}
          />
        ))}
      </View>
      <View style={styles.line}>
        <Button
          variant="danger"
          title={t('common.cancel')}
          onPress={onCancel}
          style={styles.button}
        />
        <Button
          title={t('settings.reminderAddConfirm')}
          loading={isSaving}
          onPress={add}
          style={styles.button}
        />
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.sm, marginTop: spacing.md },
  button: { flexGrow: 1 },
});
