import { View } from 'react-native';

import { useI18n } from '@/core/i18n/I18nProvider';
import { makeStyles } from '@/shell/theme';

import { forwardChevron } from './forwardChevron';
import type { IconName } from './Glyph';
import { Icon } from './Icon';
import { Pressable } from './Pressable';
import { T } from './T';

export interface MenuRowProps {
  icon: IconName;
  title: string;
  onPress: () => void;
  danger?: boolean;
  /** Given when the row opens something below itself. */
  expanded?: boolean;
  /** No other row follows, so that no line is needed. */
  last?: boolean;
}

export function MenuRow({ icon, title, onPress, danger = false, expanded, last }: MenuRowProps) {
  const styles = useStyles();
  const { rtl } = useI18n();
  const chevron =
    expanded === undefined ? forwardChevron(rtl) : expanded ? 'chevron-up' : 'chevron-down';
  return (
    <Pressable
      role="button"
      aria-label={title}
      aria-expanded={expanded}
      onPress={onPress}
      style={({ pressed }) => [styles.row, last && styles.last, pressed && styles.pressed]}
    >
      <View style={[styles.circle, danger && styles.dangerCircle]}>
        <Icon name={icon} color={danger ? 'danger' : 'accent'} />
      </View>
      <T variant="bodyStrong" color={danger ? 'danger' : 'text'} style={styles.title}>
        {title}
      </T>
      <Icon name={chevron} size={17} color="textMuted" />
    </Pressable>
  );
}

const useStyles = makeStyles((colors) => ({
  row: {
    minHeight: 62,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 8,
    borderBottomWidth: 1,
    borderBottomColor: colors.border,
  },
  last: { borderBottomWidth: 0 },
  pressed: { opacity: 0.7 },
  circle: {
    width: 40,
    height: 40,
    borderRadius: 20,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.accentSoft,
  },
  dangerCircle: { backgroundColor: colors.dangerSoft },
  title: { flex: 1 },
}));
