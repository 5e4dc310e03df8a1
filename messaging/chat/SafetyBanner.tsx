import { View } from 'react-native';

import { minTouchTarget, spacing } from '@/core/domain/theme';
import { useI18n } from '@/core/i18n/I18nProvider';
import { makeStyles } from '@/shell/theme';
import { Icon, Press, T, useSayAloud } from '@/shell/ui';

import type { ChatRole } from '../useChatBooking';

export interface SafetyBannerProps {
  role: ChatRole;
  /** Stays, after a message was refused. */
  isForced: boolean;
  onClose: () => void;
}

export function SafetyBanner({ role, isForced, onClose }: SafetyBannerProps) {
  const { t } = useI18n();
  const styles = useStyles();
  const text = t(role === 'professional' ? 'chat.safetyPro' : 'chat.safetyCustomer');
  useSayAloud(isForced && text);
  return (
    <View role={isForced ? 'alert' : undefined} style={styles.banner}>
      <Icon name="shield-checkmark-outline" size={17} color="textMuted" />
      <T variant="caption" color="textMuted" style={styles.text}>
        {text}
      </T>
      {!isForced && (
        <Press
          role="button"
          aria-label={t('chat.safetyClose')}
          onPress={onClose}
          style={styles.close}
        >
          <Icon name="close" size={18} color="textMuted" />
        </Press>
      )}
    </View>
  );
}

const useStyles = makeStyles(() => ({
  banner: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm },
  text: { flex: 1 },
  close: {
    width: minTouchTarget,
    height: minTouchTarget,
    alignItems: 'center',
    justifyContent: 'center',
    // Its touch area is larger than its room, so that a short text stays one line high.
    marginVertical: -spacing.sm,
  },
}));
