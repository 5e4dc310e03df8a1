import { StyleSheet } from 'react-native';

import { minTouchTarget } from '@/core/domain/theme';
import { useI18n } from '@/core/i18n/I18nProvider';
import { Press } from '@/shell/ui';
import { Icon } from '@/shell/ui/Icon';
import type { IconName } from '@/shell/ui/Glyph';

export interface ToolButtonProps {
  icon: IconName;
  label: string;
  size: number;
  isUnlocked: boolean;
  /** Something is being sent: one thing at a time. */
  isBusy: boolean;
  onPress: () => void;
  /** Tells why it does nothing yet. */
  onLocked: () => void;
}

export function ToolButton({
  icon,
  label,
  size,
  isUnlocked,
  isBusy,
  onPress,
  onLocked,
}: ToolButtonProps) {
  const { t } = useI18n();
  const isWaiting = isUnlocked && isBusy;
  return (
    <Press
      role="button"
      aria-label={isUnlocked ? label : t('chat.afterConfirm', { label })}
      accessibilityHint={isUnlocked ? undefined : t('chat.lockedTap')}
      aria-busy={isWaiting}
      aria-disabled={isWaiting}
      disabled={isWaiting}
      onPress={isUnlocked ? onPress : onLocked}
      style={[styles.button, !isUnlocked && styles.locked]}
    >
      <Icon name={icon} size={size} color={isUnlocked && !isBusy ? 'accent' : 'textDisabled'} />
    </Press>
  );
}

const styles = StyleSheet.create({
  button: {
    width: minTouchTarget,
    height: minTouchTarget,
    alignItems: 'center',
    justifyContent: 'center',
  },
  locked: { opacity: 0.55 },
});
