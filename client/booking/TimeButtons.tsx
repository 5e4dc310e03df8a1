import { View } from 'react-native';

import { radius, spacing } from '@/core/domain/theme';
import type { Slot } from '@/core/domain/types';
import { formatTime } from '@/core/i18n/formatting';
import { useI18n } from '@/core/i18n/I18nProvider';
import { makeStyles } from '@/shell/theme';
import { Pressable, T, usePressFeedback } from '@/shell/ui';

export interface TimeButtonsProps {
  slots: readonly Slot[];
  /** The `slot_start` of the chosen slot. */
  selected: string | null;
  onSelect: (start: string) => void;
}

/** Free times, three to a row. */
export function TimeButtons({ slots, selected, onSelect }: TimeButtonsProps) {
  const { t } = useI18n();
  const styles = useStyles();
  return (
    <View role="radiogroup" aria-label={t('v4.chooseTime')} style={styles.grid}>
      {slots.map(({ slot_start }) => (
        <TimeButton
          key={slot_start}
          start={slot_start}
          selected={slot_start === selected}
          onPress={() => onSelect(slot_start)}
        />
      ))}
    </View>
  );
}

interface TimeButtonProps {
  start: string;
  selected: boolean;
  onPress: () => void;
}

function TimeButton({ start, selected, onPress }: TimeButtonProps) {
  const { locale } = useI18n();
  const styles = useStyles();
  const feedback = usePressFeedback();
  return (
    <View style={styles.cell}>
      <Pressable
        role="radio"
        aria-label={formatTime(start, locale)}
        aria-checked={selected}
        onPress={onPress}
        style={({ pressed }) => [styles.time, selected && styles.selected, feedback(pressed)]}
      >
        <T variant="bodyStrong" color={selected ? 'textOnButton' : 'text'}>
          {formatTime(start, locale)}
        </T>
      </Pressable>
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  grid: { flexDirection: 'row', flexWrap: 'wrap', margin: -spacing.xs },
  cell: { width: '33.333%', padding: spacing.xs },
  time: {
    minHeight: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: colors.border,
    borderRadius: radius.md,
    backgroundColor: colors.surface,
  },
  selected: { borderColor: colors.button, backgroundColor: colors.button },
}));
