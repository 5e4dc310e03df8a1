import { StyleSheet, View } from 'react-native';

import { requestExpiry } from '@/core/domain/bookingDeadlines';
import { minTouchTarget, spacing } from '@/core/domain/theme';
import { useI18n } from '@/core/i18n/I18nProvider';
import { quantityText, responseByText } from '@/core/i18n/localizedContent';
import { Icon, Pressable, T } from '@/shell/ui';

import { IconLine } from './IconLine';
import type { BookingRequest } from './useBookingRequest';

/** Until when a booking can be cancelled, and the other conditions on request. */
export function Policies({ request }: { request: BookingRequest }) {
  const { t } = useI18n();
  const { draft, rules, change } = request;
  const isOpen = draft.areTermsOpen;
  const title = t(isOpen ? 'booking.termsLess' : 'booking.termsMore');
  return (
    <View style={styles.policies}>
      <IconLine
        icon="shield-checkmark-outline"
        text={t('booking.cancelWindow', { hours: rules.cancellation_cutoff_hours })}
      />
      <Pressable
        role="button"
        aria-label={title}
        aria-expanded={isOpen}
        onPress={() => change({ areTermsOpen: !isOpen })}
        style={({ pressed }) => [styles.toggle, pressed && styles.pressed]}
      >
        <T variant="caption" color="accent">
          {title}
        </T>
        <Icon name={isOpen ? 'chevron-up' : 'chevron-down'} size={18} color="accent" />
      </Pressable>
      {isOpen && <Terms request={request} />}
    </View>
  );
}

function Terms({ request }: { request: BookingRequest }) {
  const { t, locale } = useI18n();
  const { service, draft, rules } = request;
  const answer = draft.start
    ? responseByText(t, locale, requestExpiry(draft.start, rules), draft.start)
    : t('booking.responseDeadline', {
        delay: quantityText('heure', rules.pending_response_cutoff_hours, locale),
      });
  return (
    <>
      <T variant="small" color="textMuted">
        {answer}
      </T>
      {service.conditions !== '' && (
        <T variant="small" color="textMuted">
          {service.conditions}
        </T>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  policies: { gap: spacing.sm, marginTop: spacing.lg },
  toggle: { minHeight: minTouchTarget, flexDirection: 'row', alignItems: 'center', gap: 6 },
  pressed: { opacity: 0.6 },
});
