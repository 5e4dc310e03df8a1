import { zonesWithin } from '@/core/domain/geometry';
import type { GeoPoint, Locale, Zone } from '@/core/domain/types';
import { useI18n } from '@/core/i18n/I18nProvider';
import { listed } from '@/core/i18n/punctuation';
import { Spoken } from '@/shell/ui';

export interface CoveredZonesProps {
  /** "Covered areas : " */
  label: string;
  /** In place of the list when it is empty. */
  none: string;
  zones: readonly Zone[];
  pin: GeoPoint | null;
  km: number;
}

/** Which zones a starting point and a distance reach, at once and before anything is saved. */
export function CoveredZones({ label, none, zones, pin, km }: CoveredZonesProps) {
  const { locale } = useI18n();
  if (!pin) return null;
  const covered = zonesWithin(zones, pin, km);
  return (
    <Spoken
      variant="small"
      color="textMuted"
      text={covered.length > 0 ? label + zoneNames(covered, locale) : none}
    />
  );
}

export const zoneNames = (zones: readonly Zone[], locale: Locale): string =>
  listed(
    zones.map(({ name }) => name),
    locale,
  );
