import { StyleSheet, View } from 'react-native';

import { spacing } from '@/core/domain/theme';
import { Icon, T, type IconName } from '@/shell/ui';

export interface MetaProps {
  icon: IconName;
  text: string;
}

/** One fact of a card, on one line. */
export const Meta = ({ icon, text }: MetaProps) => (
  <View style={styles.meta}>
    <Icon name={icon} size={15} color="textMuted" />
    <T adjustsFontSizeToFit variant="small" color="textMuted" numberOfLines={1} style={styles.text}>
      {text}
    </T>
  </View>
);

const styles = StyleSheet.create({
  meta: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm },
  text: { flexShrink: 1 },
});
