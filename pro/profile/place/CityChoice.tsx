import type { CityId } from '@/core/domain/cities';
import { useI18n } from '@/core/i18n/I18nProvider';
import { useCity } from '@/market/place/useCity';
import { Chip } from '@/shell/ui';

import { ChipChoice } from './ChipChoice';

export interface CityChoiceProps {
  value: CityId;
  onChange: (id: CityId) => void;
}

/** Shown once there is a choice. */
export function CityChoice({ value, onChange }: CityChoiceProps) {
  const { t, locale } = useI18n();
  const { open, multi } = useCity();
  if (!multi) return null;
  return (
    <ChipChoice label={t('v4.workCity')}>
      {open.map(({ id, names }) => (
        <Chip
          key={id}
          radio
          label={names[locale]}
          selected={id === value}
          onPress={() => onChange(id)}
        />
      ))}
    </ChipChoice>
  );
}
