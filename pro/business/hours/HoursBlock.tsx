import { View } from 'react-native';

import { radius, spacing } from '@/core/domain/theme';
import { useLang } from '@/pro/kit';
import { makeStyles } from '@/shell/theme';
import { ltr } from '@/shell/theme/textDirection';
import { Button, Icon, Press, T } from '@/shell/ui';

import type { TimeField } from './hoursEdits';
import { hoursText } from './hoursText';
import { TimeButton } from './TimeButton';
import { isNextDay, type Hours } from './weeklyHours';

export interface HoursBlockProps {
  hours: Hours;
  /** Read out where several blocks stand together. */
  dayName?: string;
  onPick: (field: TimeField) => void;
  onPause: (pause: Hours['pause']) => void;
}

export function HoursBlock({ hours, dayName, onPick, onPause }: HoursBlockProps) {
  const styles = useStyles();
  const t = hoursText(useLang().lang);
  const { start, end, pause, stored } = hours;
  const button = (
    field: TimeField,
    label: string,
    icon: 'sunny' | 'moon' | 'cafe',
    time: string,
  ) => (
    <TimeButton
      label={label}
      dayName={dayName}
      icon={`${icon}-outline`}
      time={time}
      isNextDay={(field === 'end' || field === 'to') && isNextDay(time, start)}
      onPress={() => onPick(field)}
    />
  );

  return (
    <View style={styles.block}>
      {/* More than the buttons below can show. */}
      {stored && (
        <T variant="small" color="textMuted">
          {stored.map((range) => ltr(`${range.start_time}–${range.end_time}`)).join(' · ')}
        </T>
      )}
      <View style={styles.pair}>
        {button('start', t.opens, 'sunny', start)}
        {button('end', t.closes, 'moon', end)}
      </View>
      {pause ? (
        <View style={styles.pause}>
          <View style={styles.pauseHead}>
            <Icon name="cafe-outline" color="accent" />
            <T variant="bodyStrong" style={styles.pauseTitle}>
              {t.pauseLabel}
            </T>
            <Press
              role="button"
              aria-label={t.removePause}
              hitSlop={4}
              onPress={() => onPause(null)}
              style={styles.remove}
            >
              <Icon name="close" />
            </Press>
          </View>
          <View style={styles.pair}>
            {button('from', t.pauseFrom, 'cafe', pause.from)}
            {button('to', t.pauseTo, 'sunny', pause.to)}
          </View>
        </View>
      ) : (
        <Button
          variant="secondary"
          icon="cafe-outline"
          title={t.pause}
          accessibilityLabel={dayName ? `${t.pause}, ${dayName}` : t.pause}
          onPress={() => onPause({ from: '', to: '' })}
        />
      )}
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  block: { gap: spacing.md },
  pair: { flexDirection: 'row', gap: spacing.sm },
  pause: {
    gap: spacing.sm,
    padding: spacing.md,
    borderRadius: radius.lg,
    backgroundColor: colors.surfaceMuted,
  },
  pauseHead: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm },
  pauseTitle: { flex: 1 },
  remove: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.pill,
    backgroundColor: colors.surface,
  },
}));
