import { StyleSheet, View, type AccessibilityActionEvent } from 'react-native';

import { minTouchTarget } from '@/core/domain/theme';
import { useI18n } from '@/core/i18n/I18nProvider';
import { nextRating, starsLabel } from '@/shell/theme';

import { ratingKeys } from './browserControls';
import { Icon } from './Icon';
import { Pressable } from './Pressable';

export interface StarsProps {
  value: number;
  /** Makes it a field that takes 1 to 5. */
  onChange?: (rating: number) => void;
  size?: number;
}

const ratings = [1, 2, 3, 4, 5];

export function Stars({ value, onChange, size = 18 }: StarsProps) {
  const { t, locale } = useI18n();
  const label = starsLabel(t, locale, value);
  const rounded = Math.round(value);
  const star = (rating: number) => (
    <Icon
      key={rating}
      name={rating <= rounded ? 'star' : 'star-outline'}
      size={size}
      color="terracotta"
    />
  );

  if (!onChange) {
    return (
      <View accessible role="img" aria-label={label} style={styles.row}>
        {ratings.map(star)}
      </View>
    );
  }

  const act = (action: string) => onChange(nextRating(value, action));
  return (
    <View
      accessible
      role="slider"
      tabIndex={0}
      aria-label={label}
      aria-valuemin={1}
      aria-valuemax={5}
      aria-valuenow={rounded || undefined}
      aria-valuetext={label}
      accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
      onAccessibilityAction={(event: AccessibilityActionEvent) => act(event.nativeEvent.actionName)}
      {...ratingKeys(act)}
      style={styles.row}
    >
      {ratings.map((rating) => (
        <Pressable
          key={rating}
          aria-hidden
          importantForAccessibility="no"
          tabIndex={-1}
          hitSlop={8}
          onPress={() => onChange(rating)}
          style={styles.target}
        >
          {star(rating)}
        </Pressable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignSelf: 'flex-start', gap: 2 },
  target: {
    minWidth: 36,
    minHeight: minTouchTarget,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
