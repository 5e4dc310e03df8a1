import type { Palette } from '@/core/domain/theme';

import { isIconName } from './Glyph';
import { Icon } from './Icon';

export interface CatalogIconProps {
  /** As the catalogue has it, which may name an icon that this version does not know. */
  name: string | null | undefined;
  size?: number;
  color?: keyof Palette;
}

export function CatalogIcon({ name, size = 24, color = 'accent' }: CatalogIconProps) {
  return <Icon name={isIconName(name) ? name : 'sparkles-outline'} size={size} color={color} />;
}
