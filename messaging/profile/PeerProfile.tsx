import { Stack, useRouter } from 'expo-router';
import { StyleSheet, View } from 'react-native';

import { spacing } from '@/core/domain/theme';
import { useI18n } from '@/core/i18n/I18nProvider';
import { shortDateTime } from '@/market/bookings/bookingDates';
import { useCatalogNames } from '@/market/catalogue/useCatalogNames';
import {
  Avatar,
  Button,
  Card,
  Gap,
  headerBackButton,
  headerSides,
  StatusBadge,
  T,
  useHeaderMirrored,
} from '@/shell/ui';

import type { ChatBooking, ChatRole } from '../useChatBooking';
import { BlockNotice } from './BlockNotice';
import { ProfileMenu } from './ProfileMenu';
import { useAccountBlock } from './useAccountBlock';

export interface PeerProfileProps {
  chat: ChatBooking;
  role: ChatRole;
}

export function PeerProfile({ chat: { booking, peer }, role }: PeerProfileProps) {
  const { t, locale } = useI18n();
  const router = useRouter();
  const names = useCatalogNames();
  const mirrored = useHeaderMirrored();
  const { id, scheduled_start } = booking;
  const target = { kind: 'booking', id } as const;
  const { status } = useAccountBlock(target);

  const isClient = role === 'customer';
  const name = peer.name || t('chat.someone');
  const service = names.service(booking.service_id, booking.service_name);
  const when = shortDateTime(scheduled_start, locale);
  const professionalId = 'professional_id' in booking && booking.professional_id;

  return (
    <>
      <Stack.Screen
        options={headerSides(mirrored, headerBackButton, () => (
          <ProfileMenu pro={isClient} target={target} name={name} />
        ))}
      />
      <View style={styles.person}>
        <Avatar size={88} name={name} photo={peer.photo} />
        <T variant="heading" role="heading" center>
          {name}
        </T>
        {professionalId && peer.name !== '' && (
          <Button
            variant="secondary"
            icon="storefront-outline"
            title={t('chat.viewProfile')}
            onPress={() =>
              router.push({ pathname: '/professional/[id]', params: { id: professionalId } })
            }
          />
        )}
      </View>
      <Gap size="xl" />
      <T variant="eyebrow" color="textMuted">
        {t('chat.yourBooking')}
      </T>
      <Gap size="sm" />
      <Card
        accessibilityLabel={`${service}, ${when}`}
        onPress={() =>
          router.push({
            pathname: isClient ? '/booking/[id]' : '/pro-espace/booking/[id]',
            params: { id },
          })
        }
        style={styles.booking}
      >
        <View style={styles.texts}>
          <T variant="bodyStrong">{service}</T>
          <T variant="small" color="textMuted">
            {when}
          </T>
        </View>
        <StatusBadge status={booking.status} />
      </Card>
      {status !== 'none' && <Gap />}
      <BlockNotice status={status} />
    </>
  );
}

const styles = StyleSheet.create({
  person: { alignItems: 'center', gap: spacing.md, paddingTop: spacing.md },
  booking: { flexDirection: 'row', alignItems: 'center', gap: spacing.md },
  texts: { flex: 1, gap: 2 },
});
