import { View } from 'react-native';

import { spacing } from '@/core/domain/theme';
import { makeStyles } from '@/shell/theme';

import { slides } from './slides';

export function WelcomeDots({ index }: { index: number }) {
  const styles = useStyles();
  return (
    <View role="img" aria-label={`${index + 1} / ${slides.length}`} style={styles.dots}>
      {slides.map(({ key }, position) => (
        <View key={key} style={[styles.dot, position === index && styles.current]} />
      ))}
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  dots: {
    flexDirection: 'row',
    justifyContent: 'center',
    gap: spacing.sm,
    marginVertical: spacing.xl,
  },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: colors.border },
  current: { width: 28, backgroundColor: colors.accent },
}));
