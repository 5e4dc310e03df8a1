import { useState } from 'react';
import { View } from 'react-native';

import { spacing } from '@/core/domain/theme';
import { useLang } from '@/pro/kit';
import { makeStyles } from '@/shell/theme';
import { Chip, T } from '@/shell/ui';

import type { EditHours } from './DaysCard';
import { HoursBlock } from './HoursBlock';
import { hoursOf, openDays, setPause, setTime, type EditedDay, type TimeField } from './hoursEdits';
import { hoursText } from './hoursText';
import { StepCard } from './StepCard';
import { TimeSheet } from './TimeSheet';
import type { HoursEditorState } from './weeklyHours';

export interface HoursCardProps {
  state: HoursEditorState;
  edit: EditHours;
  onSame: (same: boolean) => void;
}

/** The hours of the open days: one block for all, or one for each. */
export function HoursCard({ state, edit, onSame }: HoursCardProps) {
  const styles = useStyles();
  const t = hoursText(useLang().lang);
  const [picking, setPicking] = useState<{ day: EditedDay; field: TimeField } | null>(null);

  const block = (day: EditedDay, name?: string) => (
    <HoursBlock
      hours={hoursOf(state, day)}
      dayName={name}
      onPick={(field) => setPicking({ day, field })}
      onPause={(pause) => edit((now) => setPause(now, day, pause))}
    />
  );

  return (
    <StepCard step={2} title={t.hoursTitle}>
      <View role="radiogroup" aria-label={t.hoursTitle} style={styles.chips}>
        <Chip radio label={t.same} selected={state.same} onPress={() => onSame(true)} />
        <Chip radio label={t.different} selected={!state.same} onPress={() => onSame(false)} />
      </View>
      {state.same
        ? block('all')
        : openDays(state.week).map((day) => (
            <View key={day} style={styles.day}>
              <T variant="bodyStrong" role="heading" aria-level={3}>
                {t.days[day]}
              </T>
              {block(day, t.days[day])}
            </View>
          ))}
      {picking && (
        <TimeSheet
          title={t.pick[picking.field]}
          value={timeIn(state, picking.day, picking.field)}
          onChoose={(time) => edit((now) => setTime(now, picking.day, picking.field, time))}
          onClose={() => setPicking(null)}
        />
      )}
    </StepCard>
  );
}

function timeIn(state: HoursEditorState, day: EditedDay, field: TimeField): string {
  const { start, end, pause } = hoursOf(state, day);
  return { start, end, from: pause?.from ?? '', to: pause?.to ?? '' }[field];
}

const useStyles = makeStyles((colors) => ({
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.sm },
  day: {
    gap: spacing.sm,
    paddingTop: spacing.md,
    borderTopWidth: 1,
    borderTopColor: colors.border,
  },
}));
