import { View } from 'react-native';

import { radius } from '@/core/domain/theme';
import { weekdayOf } from '@/core/domain/zonedTime';
import { dayLabels } from '@/market/bookings/dayLabels';
import { makeStyles } from '@/shell/theme';
import { Press, T } from '@/shell/ui';

import { useAgendaLang } from '../useAgendaLang';
import type { AgendaWeek } from './useWeek';

export interface WeekStripProps {
  day: string;
  today: string;
  week: Pick<AgendaWeek, 'days' | 'busyDays'>;
  onChangeDay: (day: string) => void;
}

/** The seven days, with a dot under those on which something is planned. */
export function WeekStrip({ day: chosen, today, week, onChangeDay }: WeekStripProps) {
  const styles = useStyles();
  const { tx, lang } = useAgendaLang();
  const shortName = (day: string) => {
    const name = tx.days[weekdayOf(day)] ?? '';
    return lang === 'ar' ? name.replace(/^ال/, '') : name.slice(0, 3);
  };
  return (
    <View role="tablist" style={styles.strip}>
      {week.days.map((day) => {
        const isChosen = day === chosen;
        const color = isChosen ? 'textOnAccent' : 'textMuted';
        return (
          <Press
            key={day}
            role="tab"
            aria-label={dayLabels.full(day, lang)}
            aria-selected={isChosen}
            onPress={() => onChangeDay(day)}
            style={[styles.day, isChosen && styles.chosen]}
          >
            <T
              variant="caption"
              color={color}
              center
              numberOfLines={1}
              adjustsFontSizeToFit
              maxFontSizeMultiplier={1.3}
            >
              {shortName(day)}
            </T>
            <T
              variant="bodyStrong"
              color={isChosen ? 'textOnAccent' : day === today ? 'accent' : 'text'}
              maxFontSizeMultiplier={1.3}
            >
              {dayLabels.date(day)}
            </T>
            <View
              style={[
                styles.dot,
                week.busyDays.has(day) && (isChosen ? styles.dotOnAccent : styles.busy),
              ]}
            />
          </Press>
        );
      })}
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  strip: { flexDirection: 'row', gap: 4 },
  day: {
    flex: 1,
    alignItems: 'center',
    gap: 2,
    paddingVertical: 6,
    borderRadius: radius.md,
  },
  chosen: { backgroundColor: colors.accent },
  dot: { width: 5, height: 5, borderRadius: 3 },
  busy: { backgroundColor: colors.accent },
  dotOnAccent: { backgroundColor: colors.textOnAccent },
}));
