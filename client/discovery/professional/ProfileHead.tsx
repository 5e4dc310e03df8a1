import { StyleSheet, View } from 'react-native';

import { shortDateTime } from '@/market/bookings/bookingDates';
import { FactLine } from '@/client/discovery/catalogue/FactLine';
import { useZones } from '@/market/catalogue/useZones';
import { ReviewLine } from '@/client/discovery/listings/ReviewLine';
import type { LocationMode } from '@/market/place/locationMode';
import { useCity } from '@/market/place/useCity';
import { api } from '@/core/api/backend';
import type { Professional } from '@/core/api/records';
import { cityOf } from '@/core/domain/cities';
import { spacing } from '@/core/domain/theme';
import { useI18n } from '@/core/i18n/I18nProvider';
import { listed } from '@/core/i18n/punctuation';
import { Avatar, Badge, T } from '@/shell/ui';

export interface ProfileHeadProps {
  professional: Professional;
  mode: LocationMode;
  categoryName: string | undefined;
  nextSlot: string | null | undefined;
}

export function ProfileHead({ professional, mode, categoryName, nextSlot }: ProfileHeadProps) {
  const { t, locale } = useI18n();
  const place = usePlaceLine(professional, mode);
  const { display_name, avatar_path, rating_avg, rating_count, is_demo } = professional;
  const badge = [t('v4.bookingOnKavo'), (api.isDemo || is_demo) && t('v4.demo')];
  return (
    <View style={styles.head}>
      <Badge tone="success" label={badge.filter(Boolean).join(' · ')} />
      {avatar_path && <Avatar name={display_name} photo={avatar_path} size={88} />}
      <T variant="display" role="heading">
        {display_name}
      </T>
      <T variant="small" color="textMuted">
        {[categoryName, place].filter(Boolean).join(' · ')}
      </T>
      <ReviewLine avg={rating_avg} count={rating_count} />
      {nextSlot !== null && (
        <View style={styles.slot}>
          {nextSlot && (
            <FactLine
              icon="time-outline"
              iconSize={16}
              color="accent"
              text={t('v4.nextSlot', { when: shortDateTime(nextSlot, locale) })}
            />
          )}
        </View>
      )}
    </View>
  );
}

function usePlaceLine(professional: Professional, mode: LocationMode): string {
  const { t, locale } = useI18n();
  const { zones } = useZones();
  const current = useCity().city;
  const zone = zones.find(({ id }) => id === professional.salon_zone_id);
  const city = (zone?.city ? cityOf(zone.city) : current).names[locale];

  if (mode === 'home') return `${t('v4.comesToYou')} · ${city}`;
  const address = professional.salon_address_line1;
  return address
    ? [address, zone?.name].filter(Boolean).join(' · ')
    : listed(zone ? [zone.name, city] : [city], locale);
}

const styles = StyleSheet.create({
  head: { gap: spacing.sm },
  // Keeps its place until the answer.
  slot: { minHeight: 20 },
});
