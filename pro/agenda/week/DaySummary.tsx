import { View } from 'react-native';

import { displayWindows } from '@/core/domain/openingWindows';
import { radius, spacing } from '@/core/domain/theme';
import { dayLabels } from '@/market/bookings/dayLabels';
import { makeStyles, roomForWords } from '@/shell/theme';
import { T } from '@/shell/ui';

import { useAgendaLang } from '../useAgendaLang';
import { span } from './span';
import type { AgendaWeek } from './useWeek';

export interface DaySummaryProps {
  day: string;
  today: string;
  week: Pick<AgendaWeek, 'openings' | 'items' | 'isComplete' | 'error'>;
}

/** The day, its opening hours and how much is planned, as far as each of them is known. */
export function DaySummary({ day, today, week }: DaySummaryProps) {
  const styles = useStyles();
  const { tx, lang, t } = useAgendaLang();
  const { openings, items, isComplete, error } = week;
  const hours = displayWindows(openings ?? [])
    .map(({ start_time, end_time }) => span(start_time, end_time))
    .join(tx.listSep);
  const count = isComplete ? tx.count(items.length) : t('common.loading');
  return (
    <View>
      <View style={styles.line}>
        <T variant="bodyStrong" style={[styles.day, roomForWords()]}>
          {dayLabels.full(day, lang)}
        </T>
        {openings && (
          <View style={[styles.pill, !hours && styles.closed]}>
            <T variant="caption" color={hours ? 'accent' : 'textMuted'} numberOfLines={2}>
              {hours ? tx.open(hours) : tx.closed}
            </T>
          </View>
        )}
      </View>
      {(isComplete || error === null) && (
        <T variant="caption" color="textMuted">
          {day >= today ? `${count} · ${tx.tapToAdd}` : count}
        </T>
      )}
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: spacing.sm },
  day: { flex: 1 },
  pill: {
    flexShrink: 1,
    paddingHorizontal: 10,
    paddingVertical: 4,
    borderRadius: radius.pill,
    backgroundColor: colors.accentSoft,
  },
  closed: { backgroundColor: colors.surfaceMuted },
}));
