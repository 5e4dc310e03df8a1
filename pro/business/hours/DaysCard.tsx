import { View } from 'react-native';

import { spacing } from '@/core/domain/theme';
import { useLang } from '@/pro/kit';
import { makeStyles } from '@/shell/theme';
import { Badge, Press, T } from '@/shell/ui';

import { DayBar } from './DayBar';
import { hoursOf, toggleDay } from './hoursEdits';
import { hoursText } from './hoursText';
import { StepCard } from './StepCard';
import { ORDER, type HoursEditorState } from './weeklyHours';

export type EditHours = (change: (state: HoursEditorState) => HoursEditorState) => void;

export interface DaysCardProps {
  state: HoursEditorState;
  edit: EditHours;
}

/** The week at a glance; a press opens or closes a day. */
export function DaysCard({ state, edit }: DaysCardProps) {
  const styles = useStyles();
  const { lang, rtl } = useLang();
  const t = hoursText(lang);
  return (
    <StepCard step={1} title={t.daysTitle} help={t.daysHelp}>
      <View>
        {ORDER.map((weekday) => {
          const isOpen = state.week[weekday]?.open ?? false;
          return (
            <Press
              key={weekday}
              role="switch"
              aria-label={t.days[weekday]}
              aria-checked={isOpen}
              onPress={() => edit((now) => toggleDay(now, weekday))}
              style={styles.day}
            >
              <T variant="bodyStrong" color={isOpen ? 'text' : 'textMuted'} style={styles.name}>
                {t.days[weekday]}
              </T>
              <View style={styles.bar}>
                <DayBar h={isOpen ? hoursOf(state, weekday) : null} rtl={rtl} />
              </View>
              <View>
                <Badge
                  label={isOpen ? t.open : t.closed}
                  tone={isOpen ? 'success' : 'neutral'}
                  icon={isOpen ? 'checkmark' : 'close'}
                />
              </View>
            </Press>
          );
        })}
      </View>
    </StepCard>
  );
}

const useStyles = makeStyles((colors) => ({
  day: {
    minHeight: 52,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.sm,
    borderBottomWidth: 1,
    borderBottomColor: colors.border,
  },
  name: { flexGrow: 1, flexShrink: 1, flexBasis: 88 },
  bar: { flexGrow: 2, flexShrink: 1, flexBasis: 60 },
}));
