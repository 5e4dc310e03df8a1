import { View } from 'react-native';

import { elevation, minTouchTarget, radius, spacing } from '@/core/domain/theme';
import { useI18n } from '@/core/i18n/I18nProvider';
import { unreadText } from '@/market/bookings/unreadText';
import { makeStyles } from '@/shell/theme';
import { Icon, liveRegion, Press, T, useSayAloud } from '@/shell/ui';

export interface NewMessagesProps {
  count: number;
  onPress: () => void;
}

/** Over the older messages that are being read: newer ones wait below. */
export function NewMessages({ count, onPress }: NewMessagesProps) {
  const styles = useStyles();
  const { t, locale } = useI18n();
  const text = count > 0 && unreadText(t, locale, count);
  useSayAloud(text);
  return (
    <View {...liveRegion} style={styles.place}>
      {text && (
        <Press role="button" onPress={onPress} style={styles.pill}>
          <Icon name="arrow-down" size={18} color="accent" />
          <T variant="bodyStrong" color="accent">
            {text}
          </T>
        </Press>
      )}
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  place: {
    position: 'absolute',
    bottom: spacing.sm,
    start: 0,
    end: 0,
    alignItems: 'center',
    pointerEvents: 'box-none',
  },
  pill: {
    minHeight: minTouchTarget,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.sm,
    paddingHorizontal: spacing.lg,
    borderWidth: 1,
    borderColor: colors.border,
    borderRadius: radius.pill,
    backgroundColor: colors.surface,
    ...elevation.raised,
  },
}));
