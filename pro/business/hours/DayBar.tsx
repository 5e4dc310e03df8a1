import { View } from 'react-native';

import { radius } from '@/core/domain/theme';
import { side } from '@/core/i18n/direction';
import { makeStyles } from '@/shell/theme';

import { minutes, problem, rangesOf, type Hours } from './weeklyHours';

const DAY_MINUTES = 1440;

export interface DayBarProps {
  /** Null for a closed day. */
  h: Hours | null;
  rtl: boolean;
}

/** The 24 hours of a day, those of work filled. What runs past midnight goes on at the beginning. */
export function DayBar({ h, rtl }: DayBarProps) {
  const styles = useStyles();
  const from = side(rtl ? 'right' : 'left');
  const blocks = h && !problem(h) ? filledBlocks(h) : [];
  return (
    <View style={styles.bar} aria-hidden>
      {blocks.map(([start, end]) => (
        <View
          key={`${start}-${end}`}
          style={[styles.block, { [from]: percent(start), width: percent(end - start) }]}
        />
      ))}
    </View>
  );
}

const percent = (part: number) => `${(part / DAY_MINUTES) * 100}%` as const;

const filledBlocks = (hours: Hours): [start: number, end: number][] =>
  rangesOf(hours).flatMap((range) => {
    const start = minutes(range.start_time);
    const end = minutes(range.end_time);
    if (end > start) return [[start, end]];
    return end === 0
      ? [[start, DAY_MINUTES]]
      : [
          [start, DAY_MINUTES],
          [0, end],
        ];
  });

const useStyles = makeStyles((colors) => ({
  bar: {
    height: 8,
    overflow: 'hidden',
    borderRadius: radius.pill,
    backgroundColor: colors.border,
  },
  block: { position: 'absolute', top: 0, bottom: 0, backgroundColor: colors.accent },
}));
