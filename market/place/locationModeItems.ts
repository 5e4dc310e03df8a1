import type { TextKey } from '@/core/i18n/dictionaries';
import type { IconName } from '@/shell/ui';

import type { LocationMode } from './locationMode';

interface ModeItem {
  label: TextKey;
  icon: IconName;
  /** Read out for a button that changes to the other mode. */
  chipText: TextKey;
}

const places: Record<LocationMode, ModeItem> = {
  home: { label: 'v4.atHome', icon: 'home-outline', chipText: 'v4.modeChipHome' },
  salon: { label: 'v4.inSalon', icon: 'storefront-outline', chipText: 'v4.modeChipSalon' },
};

const meetingPoints: Record<LocationMode, ModeItem> = {
  home: { label: 'place.outdoor', icon: 'location-outline', chipText: 'v4.modeChipMeet' },
  salon: { label: 'place.atPro', icon: 'barbell-outline', chipText: 'v4.modeChipAtPro' },
};

export const locationModeItems = (meetingPoint: boolean): Record<LocationMode, ModeItem> =>
  meetingPoint ? meetingPoints : places;
