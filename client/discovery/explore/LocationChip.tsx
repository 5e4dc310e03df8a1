/*
 * Shows the client's place as a pressable chip, or offers to find it. The zone context supplies
 * the place, while the parent owns the lookup: it passes in whether one is running and what a
 * press does.
 */
import { StyleSheet } from 'react-native';

import { useZone } from '@/market/place/ZoneContext';
import { minTouchTarget } from '@/core/domain/theme';
import { useI18n } from '@/core/i18n/I18nProvider';
import { Icon, Pressable, T } from '@/shell/ui';

export interface LocationChipProps {
  /**
   * While true it also disables the press, so a second lookup cannot be started from here.
   */
  busy: boolean;
  onPress: () => void;
}

/** Where the client is, or the offer to find out. */
export function LocationChip({ busy, onPress }: LocationChipProps) {
  const { t } = useI18n();
  const { located, place } = useZone();
  // A running lookup wins over a known place. An empty place name falls through to the general "my
  // position" wording, which is why this uses || and not ??.
  const text = busy
    ? t('home.locating')
    : located
      ? place || t('home.myPosition')
      : t('home.shareLocation');
  return (
    <Pressable
      role="button"
      aria-label={located ? `${text}. ${t('home.updateLocation')}` : text}
      aria-busy={busy}
      disabled={busy}
      hitSlop={6}
      onPress={onPress}
      style={({ pressed }) => [styles.chip, pressed && styles.pressed]}
    >
      <Icon name={located ? 'location-outline' : 'navigate-outline'} size={16} />
      <T variant="caption" numberOfLines={3} maxFontSizeMultiplier={1.5} style={styles.text}>
        {text}
      </T>
      <Icon name="chevron-down" size={14} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  chip: {
    minHeight: minTouchTarget,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
    paddingHorizontal: 6,
  },
  pressed: { opacity: 0.6 },
  text: { flexShrink: 1 },
});
