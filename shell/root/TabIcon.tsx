import { StyleSheet, View } from 'react-native';

import { useTheme } from '@/shell/theme';
import { Glyph, type IconName } from '@/shell/ui/Glyph';

export interface TabIconProps {
  name: IconName;
  color: string;
  size: number;
  focused: boolean;
}

export function TabIcon({ name, color, size, focused }: TabIconProps) {
  const { colors } = useTheme();
  return (
    <View style={[styles.pill, focused && { borderColor: colors.accent }]}>
      <Glyph name={name} size={size - 2} color={color} />
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    width: 56,
    height: 30,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1.5,
    borderColor: 'transparent',
    borderRadius: 15,
  },
});
