import { StyleSheet, View } from 'react-native';

import { Icon, T, type IconName } from '@/shell/ui';

export interface FactLineProps {
  icon: IconName;
  text: string;
  iconSize?: number;
  color?: 'textMuted' | 'accent';
}

/** One short fact under a name: where, how long, how well rated. */
export const FactLine = ({ icon, text, iconSize = 15, color = 'textMuted' }: FactLineProps) => (
  <View style={styles.line}>
    <Icon name={icon} size={iconSize} color={color} />
    <T variant="small" color={color} style={styles.text}>
      {text}
    </T>
  </View>
);

const styles = StyleSheet.create({
  line: { maxWidth: '100%', flexDirection: 'row', alignItems: 'center', gap: 6 },
  text: { flexShrink: 1 },
});
