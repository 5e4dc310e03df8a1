import { StyleSheet, View } from 'react-native';

import { T } from './T';

export interface HeaderTitleProps {
  title: string;
  subtitle?: string;
}

// The header is as high as the system makes it, however large the letters.
const MAX_SCALE = 1.15;

export function HeaderTitle({ title, subtitle }: HeaderTitleProps) {
  return (
    <View style={styles.column}>
      <T
        variant="heading"
        role="heading"
        numberOfLines={2}
        maxFontSizeMultiplier={MAX_SCALE}
        style={styles.title}
      >
        {title}
      </T>
      {subtitle ? (
        <T
          variant="small"
          color="textMuted"
          numberOfLines={2}
          maxFontSizeMultiplier={MAX_SCALE}
          style={styles.subtitle}
        >
          {subtitle}
        </T>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: 'flex-start' },
  title: { fontSize: 17, lineHeight: 22 },
  subtitle: { fontSize: 12, lineHeight: 16 },
});
