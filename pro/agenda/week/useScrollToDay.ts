import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { LayoutChangeEvent, ScrollView } from 'react-native';

import { zonedMinutes } from '@/core/domain/brandTime';

import { dayBounds, HOUR_HEIGHT, hoursShown, minutesWithin, minuteTop, toMinutes } from '../rules';
import type { AgendaWeek } from './useWeek';

/** The new day is laid out by then. */
const LAYOUT_MS = 50;

/** Opens each day an hour before the present time, or before what is planned first. */
export function useScrollToDay(day: string, today: string, { openings = [], items }: AgendaWeek) {
  const list = useRef<ScrollView>(null);
  /** Null until the day is laid out. */
  const [gridTop, setGridTop] = useState<number | null>(null);
  const bounds = dayBounds(day);
  const [firstHour] = hoursShown(openings.map(toMinutes), items, bounds);

  const show = useEffectEvent(() => {
    const [first] = items;
    const target =
      day === today ? zonedMinutes(Date.now()) : first && minutesWithin(first, bounds)[0];
    const top = target === undefined ? 0 : minuteTop(target, firstHour) - HOUR_HEIGHT;
    list.current?.scrollTo({ y: top <= 0 ? 0 : (gridTop ?? 0) + top, animated: false });
  });
  const isLaidOut = gridTop !== null;
  useEffect(() => {
    if (!isLaidOut) return;
    const timer = setTimeout(() => show(), LAYOUT_MS);
    return () => clearTimeout(timer);
  }, [day, firstHour, isLaidOut]);

  return {
    list,
    onGridLayout: ({ nativeEvent }: LayoutChangeEvent) => setGridTop(nativeEvent.layout.y),
  };
}
