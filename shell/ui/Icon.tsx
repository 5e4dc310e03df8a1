import type { Palette } from '@/core/domain/theme';
import { textStart } from '@/core/i18n/direction';
import { useI18n } from '@/core/i18n/I18nProvider';
import { useTheme } from '@/shell/theme';

import { Glyph, type IconName } from './Glyph';

export interface IconProps {
  name: IconName;
  size?: number;
  color?: keyof Palette;
}

export function Icon({ name, size = 20, color = 'text' }: IconProps) {
  const { colors } = useTheme();
  const { rtl } = useI18n();
  // Alone on its line it is as wide as the text below, and begins where that begins.
  const style = { textAlign: textStart(rtl) };
  return <Glyph name={name} size={size} color={colors[color]} style={style} />;
}
