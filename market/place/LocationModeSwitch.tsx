import { useI18n } from '@/core/i18n/I18nProvider';
import { Segmented } from '@/shell/ui';

import type { LocationMode } from './locationMode';
import { locationModeItems } from './locationModeItems';

export interface LocationModeProps {
  value: LocationMode;
  onChange: (mode: LocationMode) => void;
  /** For services held at a point chosen on the map. */
  meetingPoint?: boolean;
}

export function LocationModeSwitch({ value, onChange, meetingPoint = false }: LocationModeProps) {
  const { t } = useI18n();
  const items = locationModeItems(meetingPoint);
  return (
    <Segmented
      label={t('v4.modeLabel')}
      items={(['home', 'salon'] as const).map((mode) => ({
        value: mode,
        label: t(items[mode].label),
        icon: items[mode].icon,
      }))}
      value={value}
      onChange={onChange}
    />
  );
}
