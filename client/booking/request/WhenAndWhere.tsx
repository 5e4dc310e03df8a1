import { StyleSheet, View } from 'react-native';

import { dayLabels } from '@/market/bookings/dayLabels';
import { spacing } from '@/core/domain/theme';
import { formatDuration, formatTime } from '@/core/i18n/formatting';
import { useI18n } from '@/core/i18n/I18nProvider';
import { addressLabel } from '@/core/i18n/localizedContent';
import { Card, Divider, Icon, T, type IconName } from '@/shell/ui';

import { TextLink } from './TextLink';
import type { BookingRequest } from './useBookingRequest';

export type WhenAndWhereProps = Pick<
  BookingRequest,
  'work' | 'place' | 'member' | 'time' | 'draft' | 'change'
>;

/** What was chosen in the first step, with the ways back to it. */
export function WhenAndWhere({ work, place, member, time, draft, change }: WhenAndWhereProps) {
  const { t, locale } = useI18n();
  const { service, offer, quantity } = work;
  const { salon } = offer;
  const { address } = place;
  const duration = formatDuration(service.duration_minutes * quantity, locale);
  const backToChoices = () => change({ step: 1 });
  return (
    <Card>
      <Fact
        icon="calendar-outline"
        title={draft.start ? dayLabels.short(time.day, locale) : '—'}
        lines={[
          draft.start && `${formatTime(draft.start, locale)} · ${duration}`,
          member && t('booking.withName', { name: member.name }),
        ]}
        action={<TextLink title={t('v4.edit')} label={t('v4.editTime')} onPress={backToChoices} />}
      />
      <Divider />
      {salon ? (
        <Fact
          icon="storefront-outline"
          title={salon.display_name}
          lines={[salon.address_line1, salon.address_details]}
        />
      ) : (
        <Fact
          icon="location-outline"
          title={address ? addressLabel(address.label, t) : '—'}
          lines={[address?.line1, address?.details]}
          action={
            <TextLink title={t('v4.edit')} label={t('v4.editPlace')} onPress={backToChoices} />
          }
        />
      )}
    </Card>
  );
}

interface FactProps {
  icon: IconName;
  title: string;
  lines: readonly (string | null | undefined)[];
  action?: React.ReactNode;
}

function Fact({ icon, title, lines, action }: FactProps) {
  return (
    <View style={styles.fact}>
      <Icon name={icon} color="accent" />
      <View style={styles.texts}>
        <T variant="bodyStrong">{title}</T>
        {lines.map(
          (line) =>
            line && (
              <T key={line} variant="small" color="textMuted">
                {line}
              </T>
            ),
        )}
      </View>
      {action}
    </View>
  );
}

const styles = StyleSheet.create({
  fact: { flexDirection: 'row', alignItems: 'center', gap: spacing.md },
  texts: { flex: 1 },
});
