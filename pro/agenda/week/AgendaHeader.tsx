import { View } from 'react-native';

import { spacing } from '@/core/domain/theme';
import { dayLabels } from '@/market/bookings/dayLabels';
import { makeStyles } from '@/shell/theme';
import { Chip, T } from '@/shell/ui';

import { useAgendaLang } from '../useAgendaLang';
import { DaySummary } from './DaySummary';
import { RoundBtn } from './RoundBtn';
import type { AgendaWeek } from './useWeek';
import { WeekStrip } from './WeekStrip';

export interface AgendaHeaderProps {
  /** Without its explanation, on a small phone. */
  isShort: boolean;
  day: string;
  today: string;
  week: AgendaWeek;
  onChangeDay: (day: string) => void;
  /** By how many weeks. */
  onChangeWeek: (weeks: number) => void;
}

export function AgendaHeader({
  isShort,
  day,
  today,
  week,
  onChangeDay,
  onChangeWeek,
}: AgendaHeaderProps) {
  const styles = useStyles();
  const { tx, lang, rtl } = useAgendaLang();
  const [back, forward] = rtl
    ? (['chevron-forward', 'chevron-back'] as const)
    : (['chevron-back', 'chevron-forward'] as const);
  return (
    <View style={styles.header}>
      <View style={styles.line}>
        <View style={styles.title}>
          <T variant="title" role="heading" numberOfLines={1}>
            {tx.agenda}
          </T>
          <T variant="small" color="textMuted" numberOfLines={1}>
            {dayLabels.month(day, lang)}
          </T>
        </View>
        <RoundBtn icon={back} label={tx.prevWeek} onPress={() => onChangeWeek(-1)} />
        {day !== today && <Chip label={tx.today} onPress={() => onChangeDay(today)} />}
        <RoundBtn icon={forward} label={tx.nextWeek} onPress={() => onChangeWeek(1)} />
      </View>
      {!isShort && (
        <T variant="small" color="textMuted">
          {tx.agendaSub}
        </T>
      )}
      <WeekStrip day={day} today={today} week={week} onChangeDay={onChangeDay} />
      <DaySummary day={day} today={today} week={week} />
    </View>
  );
}

const useStyles = makeStyles(() => ({
  header: { gap: spacing.sm, paddingBottom: spacing.md },
  line: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm },
  title: { flex: 1 },
}));
