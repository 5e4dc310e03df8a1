import type { Palette } from '@/core/domain/theme';
import { useTheme } from '@/shell/theme';

import { Glyph, type IconName } from './Glyph';

export interface IconProps {
  name: IconName;
  size?: number;
  color?: keyof Palette;
}

export function Icon({ name, size = 20, color = 'text' }: IconProps) {
  const { colors } = useTheme();
  return <Glyph name={name} size={size} color={colors[color]} />;
}
