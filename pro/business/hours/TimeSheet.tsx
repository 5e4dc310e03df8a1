import { StyleSheet, View } from 'react-native';

import { spacing } from '@/core/domain/theme';
import { Sheet, useLang } from '@/pro/kit';
import { ltr } from '@/shell/theme/textDirection';
import { Chip, Icon, T, type IconName } from '@/shell/ui';

import { hoursText, type HoursTexts } from './hoursText';
import { HALF_HOURS } from './weeklyHours';

interface TimeGroup {
  name: keyof HoursTexts['groups'];
  icon: IconName;
  /** Both included. */
  hours: readonly [first: number, last: number];
}

const GROUPS: readonly TimeGroup[] = [
  { name: 'morning', icon: 'partly-sunny-outline', hours: [5, 11] },
  { name: 'afternoon', icon: 'sunny-outline', hours: [12, 17] },
  { name: 'evening', icon: 'moon-outline', hours: [18, 23] },
  { name: 'night', icon: 'star-outline', hours: [0, 4] },
];

export interface TimeSheetProps {
  title: string;
  value: string;
  onChoose: (time: string) => void;
  onClose: () => void;
}

/** Every half hour of the day, from the morning on. */
export function TimeSheet({ title, value, onChoose, onClose }: TimeSheetProps) {
  const t = hoursText(useLang().lang);
  return (
    <Sheet visible title={title} closeLabel={t.close} onClose={onClose} maxHeight="85%">
      <View role="radiogroup" aria-label={title} style={styles.groups}>
        {GROUPS.map(({ name, icon, hours: [first, last] }) => (
          <View key={name} style={styles.group}>
            <View style={styles.head}>
              <Icon name={icon} size={18} color="textMuted" />
              <T variant="caption" color="textMuted" role="heading" aria-level={3}>
                {t.groups[name]}
              </T>
            </View>
            <View style={styles.times}>
              {HALF_HOURS.filter((time) => isWithin(time, first, last)).map((time) => (
                <View key={time} style={styles.time}>
                  <Chip
                    radio
                    dense
                    label={ltr(time)}
                    accessibilityLabel={time}
                    selected={time === value}
                    onPress={() => {
                      onChoose(time);
                      onClose();
                    }}
                  />
                </View>
              ))}
            </View>
          </View>
        ))}
      </View>
    </Sheet>
  );
}

const isWithin = (time: string, first: number, last: number) => {
  const hour = Number(time.slice(0, 2));
  return hour >= first && hour <= last;
};

const styles = StyleSheet.create({
  groups: { gap: spacing.lg, paddingTop: spacing.sm },
  group: { gap: spacing.sm },
  head: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm },
  times: { flexDirection: 'row', flexWrap: 'wrap', marginHorizontal: -spacing.xs },
  // Four to a row.
  time: { width: '25%', padding: spacing.xs },
});
