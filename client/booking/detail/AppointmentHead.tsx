import { useQuery } from '@tanstack/react-query';
import { View } from 'react-native';

import { useCatalogNames } from '@/market/catalogue/useCatalogNames';
import { openDirections } from '@/market/place/openDirections';
import { serviceQueries } from '@/market/catalogue/serviceQueries';
import { demoText } from '@/core/demo/seed/demoTexts';
import { minTouchTarget, radius, spacing } from '@/core/domain/theme';
import { useI18n } from '@/core/i18n/I18nProvider';
import { isolate, ltr, makeStyles } from '@/shell/theme';
import { Icon, type IconName, Pressable, StatusBadge, T } from '@/shell/ui';

import { appointmentTime } from './appointmentTime';
import { useBookingDetail } from './BookingDetailContext';

/** What was booked, when and where. */
export function AppointmentHead() {
  const { t, locale } = useI18n();
  const styles = useStyles();
  const names = useCatalogNames();
  const { booking, status, professional } = useBookingDetail();
  const { data: service } = useQuery({
    ...serviceQueries.detail(booking.service_id),
    enabled: Boolean(booking.service_id),
  });

  const inSalon = booking.location_mode === 'salon';
  const place = [
    inSalon && t('v4.inSalon'),
    booking.address_line1 && isolate(demoText(booking.address_line1, locale)),
    names.zone(booking.zone_id, booking.zone_name),
  ];
  const latitude = booking.address_latitude ?? professional?.salon_latitude;
  const longitude = booking.address_longitude ?? professional?.salon_longitude;

  return (
    <View style={styles.head}>
      <View style={styles.status}>
        <StatusBadge status={status} />
        <T variant="caption" color="textMuted">
          {t('booking.reference', { ref: ltr(booking.reference) })}
        </T>
      </View>
      <T variant="title" role="heading" aria-level={1}>
        {service?.name ?? booking.service_name}
      </T>
      <View style={styles.block}>
        <Line icon="calendar-outline">
          <T variant="bodyStrong" style={styles.text}>
            {appointmentTime(booking.scheduled_start, locale)}
          </T>
        </Line>
        <Line icon={inSalon ? 'storefront-outline' : 'home-outline'}>
          <T variant="small" color="textMuted" style={styles.text}>
            {place.filter(Boolean).join(' · ')}
          </T>
        </Line>
        {inSalon && typeof latitude === 'number' && typeof longitude === 'number' && (
          <Pressable
            role="link"
            aria-label={t('v4.directions')}
            onPress={() => openDirections({ latitude, longitude })}
            style={({ pressed }) => [styles.directions, pressed && styles.pressed]}
          >
            <Icon name="navigate-outline" size={18} color="accent" />
            <T variant="bodyStrong" color="accent" style={styles.text}>
              {t('v4.directions')}
            </T>
          </Pressable>
        )}
      </View>
    </View>
  );
}

function Line({ icon, children }: { icon: IconName; children: React.ReactNode }) {
  const styles = useStyles();
  return (
    <View style={styles.line}>
      <Icon name={icon} size={18} color="accent" />
      {children}
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  head: { gap: spacing.md },
  status: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spacing.sm,
  },
  block: {
    gap: spacing.sm,
    padding: spacing.lg,
    borderRadius: radius.lg,
    backgroundColor: colors.accentSoft,
  },
  line: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  text: { flexShrink: 1 },
  // Its touch area may reach into the block's edge.
  directions: {
    marginVertical: -spacing.sm,
    minHeight: minTouchTarget,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
  },
  pressed: { opacity: 0.7 },
}));
