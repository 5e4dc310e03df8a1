import { StyleSheet, View } from 'react-native';

import { spacing } from '@/core/domain/theme';
import { Icon, T, type IconName } from '@/shell/ui';

export interface IconLineProps {
  icon: IconName;
  text: string;
}

/** A remark that may run over several lines, its icon beside the first. */
export const IconLine = ({ icon, text }: IconLineProps) => (
  <View style={styles.line}>
    <Icon name={icon} size={18} color="textMuted" />
    <T variant="small" color="textMuted" style={styles.text}>
      {text}
    </T>
  </View>
);

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'flex-start', gap: spacing.sm },
  text: { flex: 1 },
});
