import { useEffect, useEffectEvent, useRef } from 'react';
import type { LayoutChangeEvent, ScrollView } from 'react-native';

import { zonedMinutes } from '@/core/domain/brandTime';

import { dayBounds, HOUR_HEIGHT, hoursShown, minutesWithin, minuteTop, toMinutes } from '../rules';
import type { AgendaWeek } from './useWeek';

/** The new day is laid out by then. */
const LAYOUT_MS = 50;

/** Opens each day an hour before the present time, or before what is planned first. */
export function useScrollToDay(
  day: string,
  today: string,
  { openings = [], items, isUnknown }: AgendaWeek,
) {
  const list = useRef<ScrollView>(null);
  const gridTop = useRef(0);
  const bounds = dayBounds(day);
  const [firstHour] = hoursShown(openings.map(toMinutes), items, bounds);

  const show = useEffectEvent(() => {
    const [first] = items;
    const target =
      day === today ? zonedMinutes(Date.now()) : first && minutesWithin(first, bounds)[0];
    const top = target === undefined ? 0 : minuteTop(target, firstHour) - HOUR_HEIGHT;
    list.current?.scrollTo({ y: top <= 0 ? 0 : gridTop.current + top, animated: false });
  });
  useEffect(() => {
    if (isUnknown) return;
    const timer = setTimeout(() => show(), LAYOUT_MS);
    return () => clearTimeout(timer);
  }, [day, firstHour, isUnknown]);

  return {
    list,
    onGridLayout: ({ nativeEvent }: LayoutChangeEvent) => {
      gridTop.current = nativeEvent.layout.y;
    },
  };
}
