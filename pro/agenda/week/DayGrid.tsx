import { memo, useState } from 'react';
import { View } from 'react-native';

import { zonedMinutes } from '@/core/domain/brandTime';
import { spacing } from '@/core/domain/theme';
import type { AvailabilityWindow } from '@/core/domain/types';
import { useProCatalog } from '@/pro/kit';
import { makeStyles } from '@/shell/theme';
import { Pressable, T } from '@/shell/ui';
import { useNow } from '@/shell/ui/useNow';

import {
  clockTime,
  dayBounds,
  HOUR_HEIGHT,
  hoursShown,
  itemBox,
  lanes,
  minuteTop,
  toMinutes,
  type AgendaItem,
} from '../rules';
import { useAgendaLang } from '../useAgendaLang';
import { DayItem } from './DayItem';

export interface DayGridProps {
  day: string;
  isToday: boolean;
  openings: readonly AvailabilityWindow[] | undefined;
  items: readonly AgendaItem[];
  onOpen: (item: AgendaItem) => void;
  /** Missing on a day that is over. */
  onAdd?: (time: string) => void;
}

const LABELS_WIDTH = 52;
const ITEMS_START = 58;
const ITEMS_END = 4;

/** One day, hour by hour. Each minute moves its line of the present time alone. */
export const DayGrid = memo(function DayGrid({
  day,
  isToday,
  openings = [],
  items,
  onOpen,
  onAdd,
}: DayGridProps) {
  const styles = useStyles();
  const { serviceName } = useProCatalog();
  const [width, setWidth] = useState(0);
  const bounds = dayBounds(day);
  const opened = openings.map(toMinutes);
  const [first, last] = hoursShown(opened, items, bounds);
  const laneOf = lanes(items);
  const hours = Array.from({ length: last - first }, (_, n) => first + n);

  return (
    <View
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      style={{ height: hours.length * HOUR_HEIGHT + spacing.lg }}
    >
      {opened.map(([opens, closes]) => {
        const top = minuteTop(Math.max(opens, first * 60), first);
        const height = minuteTop(Math.min(closes, last * 60), first) - top;
        return <View key={opens} style={[styles.open, { top, height }]} />;
      })}
      {hours.map((hour) => (
        <HourRow key={hour} hour={hour} top={(hour - first) * HOUR_HEIGHT} onAdd={onAdd} />
      ))}
      {isToday && <NowLine first={first} last={last} />}
      {items.map((item) => {
        const { lane = 0, of = 1 } = laneOf.get(item.key) ?? {};
        const laneWidth = (width - ITEMS_START - ITEMS_END) / of;
        const across =
          width > 0
            ? { start: ITEMS_START + lane * laneWidth, width: laneWidth - ITEMS_END }
            : { start: ITEMS_START, end: ITEMS_END };
        return (
          <DayItem
            key={item.key}
            item={item}
            service={item.booking ? serviceName(item.booking) : ''}
            box={{ ...itemBox(item, bounds, first), ...across }}
            onOpen={onOpen}
          />
        );
      })}
    </View>
  );
});

interface HourRowProps extends Pick<DayGridProps, 'onAdd'> {
  hour: number;
  top: number;
}

function HourRow({ hour, top, onAdd }: HourRowProps) {
  const styles = useStyles();
  const { tx } = useAgendaLang();
  const time = clockTime(hour * 60);
  return (
    <Pressable
      role={onAdd && 'button'}
      aria-label={onAdd && `${tx.add} ${time}`}
      disabled={!onAdd}
      onPress={() => onAdd?.(time)}
      style={({ pressed }) => [styles.hour, { top }, pressed && styles.hourPressed]}
    >
      <T
        variant="caption"
        color="textMuted"
        center
        maxFontSizeMultiplier={1.2}
        style={styles.hourLabel}
      >
        {time}
      </T>
      <View style={styles.hourLine} />
    </Pressable>
  );
}

function NowLine({ first, last }: { first: number; last: number }) {
  const styles = useStyles();
  const minute = zonedMinutes(useNow());
  if (minute < first * 60 || minute > last * 60) return null;
  return (
    <View style={[styles.now, { top: minuteTop(minute, first) }]}>
      <View style={styles.nowDot} />
      <View style={styles.nowLine} />
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  open: { position: 'absolute', start: LABELS_WIDTH, end: 0, backgroundColor: colors.surface },
  hour: {
    position: 'absolute',
    start: 0,
    end: 0,
    height: HOUR_HEIGHT,
    flexDirection: 'row',
    alignItems: 'flex-start',
  },
  hourPressed: { backgroundColor: colors.accentSoft },
  hourLabel: { width: LABELS_WIDTH, marginTop: -8, fontVariant: ['tabular-nums'] },
  hourLine: { flex: 1, height: 1, backgroundColor: colors.border },
  now: {
    position: 'absolute',
    start: 46,
    end: 0,
    marginTop: -5,
    flexDirection: 'row',
    alignItems: 'center',
    pointerEvents: 'none',
  },
  nowDot: { width: 10, height: 10, borderRadius: 5, backgroundColor: colors.danger },
  nowLine: { flex: 1, height: 2, backgroundColor: colors.danger },
}));
