import { StyleSheet, View } from 'react-native';

import { spacing } from '@/core/domain/theme';
import { Icon, T, type IconName } from '@/shell/ui';

export interface CardTitleProps {
  icon: IconName;
  title: string;
}

export const CardTitle = ({ icon, title }: CardTitleProps) => (
  <View style={styles.row}>
    <Icon name={icon} size={22} color="accent" />
    <T variant="bodyStrong" style={styles.title}>
      {title}
    </T>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: spacing.sm },
  title: { flex: 1 },
});
