import { useQuery } from '@tanstack/react-query';
import { useRouter } from 'expo-router';
import { memo } from 'react';
import { View } from 'react-native';

import { readerLine } from '@/shell/ui/readerLabels';
import { unreadText } from '@/market/bookings/unreadText';
import { useRules } from '@/market/settings/useSettings';
import { effectiveStatus, isActive } from '@/core/domain/bookingStatus';
import { minTouchTarget, spacing } from '@/core/domain/theme';
import { useI18n } from '@/core/i18n/I18nProvider';
import { isolate, makeStyles } from '@/shell/theme';
import { useClock } from '@/shell/ui/useClock';
import {
  Badge,
  Card,
  Icon,
  type IconName,
  IconTile,
  MenuRow,
  Pressable,
  StatusBadge,
  T,
} from '@/shell/ui';

import { shortDateTime } from '@/market/bookings/bookingDates';
import { catalogueQueries } from '@/market/catalogue/catalogueQueries';
import { isToRate, type BookingListRow } from './isToRate';
import { useCatalogNames } from '@/market/catalogue/useCatalogNames';

export interface BookingCardProps {
  booking: BookingListRow;
}

/**
 * One booking in the client's list, with the ways into it and into its chat. Drawn again only when
 * the booking changed: the list is read anew at each return to it.
 */
export const BookingCard = memo(function BookingCard({ booking }: BookingCardProps) {
  const { t, locale } = useI18n();
  const styles = useStyles();
  const router = useRouter();
  const names = useCatalogNames();
  const icon = useCategoryIcon(booking.service_id);
  const toRate = isToRate(booking, useRules());
  const status = useClock((now) => effectiveStatus(booking, now));

  const { id, professional_name, unread = 0 } = booking;
  const service = names.service(booking.service_id, booking.service_name);
  const category = names.category(booking.service_id, booking.category_name);
  const inSalon = booking.location_mode === 'salon';
  const when = shortDateTime(booking.scheduled_start, locale);
  const place = t(inSalon ? 'v4.inSalon' : 'v4.atHome');
  const news = unread > 0 ? unreadText(t, locale, unread) : toRate && t('v4.cardToRate');
  const withName = (name: string) => t('v4.cardWith', { name });

  return (
    <Card>
      <Pressable
        role="button"
        aria-label={readerLine(
          service,
          professional_name && withName(professional_name),
          t(`booking.status.${status}`),
          news,
          when,
          place,
        )}
        onPress={() => router.push({ pathname: '/booking/[id]', params: { id } })}
        style={({ pressed }) => [styles.body, pressed && styles.pressed]}
      >
        <View style={styles.title}>
          {icon ? <IconTile catalog name={icon} /> : <IconTile name="calendar-outline" />}
          <View style={styles.names}>
            <T variant="heading" numberOfLines={2}>
              {service}
            </T>
            <T variant="small" color="textMuted">
              {category}
            </T>
          </View>
        </View>
        {professional_name ? (
          <T variant="small" color="textMuted">
            {withName(isolate(professional_name))}
          </T>
        ) : null}
        <View style={styles.badges}>
          <StatusBadge status={status} />
          {news && (
            <Badge
              tone={unread > 0 ? 'info' : 'warning'}
              icon={unread > 0 ? 'chatbubble-ellipses-outline' : 'star-outline'}
              label={news}
            />
          )}
        </View>
        <View style={styles.strip}>
          <Fact icon="calendar-outline" text={when} />
          <Fact icon={inSalon ? 'storefront-outline' : 'home-outline'} text={place} />
        </View>
      </Pressable>
      {isActive(status) && (
        <MenuRow
          last
          icon="chatbubble-outline"
          title={t('v4.writePro')}
          onPress={() => router.push({ pathname: '/booking/messages/[id]', params: { id } })}
        />
      )}
    </Card>
  );
});

function Fact({ icon, text }: { icon: IconName; text: string }) {
  const styles = useStyles();
  return (
    <View style={styles.fact}>
      <Icon name={icon} size={17} color="accent" />
      <T variant="caption" style={styles.factText}>
        {text}
      </T>
    </View>
  );
}

function useCategoryIcon(serviceId: string | null): string | undefined {
  const { data: services } = useQuery(catalogueQueries.services());
  const { data: categories } = useQuery(catalogueQueries.categories());
  const categoryId = services?.find(({ id }) => id === serviceId)?.category_id;
  return categories?.find(({ id }) => id === categoryId)?.icon;
}

const useStyles = makeStyles((colors) => ({
  body: { minHeight: minTouchTarget, gap: 10 },
  pressed: { opacity: 0.75 },
  title: { flexDirection: 'row', alignItems: 'center', gap: spacing.md },
  names: { flex: 1 },
  badges: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.sm },
  strip: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    columnGap: spacing.lg,
    rowGap: 6,
    padding: spacing.md,
    borderRadius: 14,
    backgroundColor: colors.surfaceMuted,
  },
  fact: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  factText: { flexShrink: 1 },
}));
