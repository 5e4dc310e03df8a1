import { StyleSheet, View } from 'react-native';

import { spacing } from '@/core/domain/theme';
import { addDays } from '@/core/domain/zonedTime';
import { formatDate } from '@/core/i18n/formatting';
import { usePro } from '@/pro/kit';
import { Button, Spoken } from '@/shell/ui';
import { forwardChevron } from '@/shell/ui/forwardChevron';

export interface DayChoiceProps {
  day: string;
  today: string;
  onChange: (day: string) => void;
}

/** The day on show, never later than today. */
export function DayChoice({ day, today, onChange }: DayChoiceProps) {
  const { tx, locale, rtl } = usePro();
  const date = formatDate(`${day}T12:00:00Z`, locale);
  const isToday = day === today;
  return (
    <View style={styles.choice}>
      <Spoken
        variant="heading"
        role="heading"
        text={isToday ? `${tx.cash.today} · ${date}` : date}
      />
      <View style={styles.buttons}>
        <Button
          variant="ghost"
          icon={forwardChevron(!rtl)}
          title={tx.cash.prev}
          style={styles.button}
          onPress={() => onChange(addDays(day, -1))}
        />
        {!isToday && (
          <Button
            variant="ghost"
            icon={forwardChevron(rtl)}
            title={tx.cash.next}
            style={styles.button}
            onPress={() => onChange(addDays(day, 1))}
          />
        )}
      </View>
      {!isToday && (
        <Button variant="secondary" title={tx.cash.today} onPress={() => onChange(today)} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  choice: { gap: spacing.sm, marginBottom: spacing.lg },
  buttons: { flexDirection: 'row', gap: spacing.sm },
  button: { flex: 1, paddingHorizontal: spacing.sm },
});
