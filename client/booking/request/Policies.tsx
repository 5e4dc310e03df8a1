/*
 * Shows the cancellation window at all times and keeps the other terms behind a toggle. The
 * toggle's state lives in the draft, so pressing it goes through `change` and comes back as
 * `draft.areTermsOpen`. `Terms` is mounted only while open and words the answer deadline according
 * to whether a start has been chosen.
 */
import { StyleSheet, View } from 'react-native';

import { useRules } from '@/market/settings/useSettings';
import { requestExpiry } from '@/core/domain/bookingDeadlines';
import { minTouchTarget, spacing } from '@/core/domain/theme';
import type { Service } from '@/core/domain/types';
import { useI18n } from '@/core/i18n/I18nProvider';
import { quantityText, responseByText } from '@/core/i18n/localizedContent';
import { Icon, Pressable, T } from '@/shell/ui';

import { IconLine } from './IconLine';
import type { ChangeDraft, RequestDraft } from './useRequestDraft';

export interface PoliciesProps {
  service: Service;
  /**
   * Narrowed to the two fields read here, so other draft fields cannot be used without widening
   * this type.
   */
  draft: Pick<RequestDraft, 'start' | 'areTermsOpen'>;
  change: ChangeDraft;
}

/** Until when a booking can be cancelled, and the other conditions on request. */
export function Policies({ service, draft, change }: PoliciesProps) {
  const { t } = useI18n();
  const rules = useRules();
  // Drives the title, the expanded state for screen readers, the chevron and the terms themselves,
  // so these change together.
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
      {isOpen && <Terms conditions={service.conditions} start={draft.start} />}
    </View>
  );
}

function Terms({ conditions, start }: { conditions: string; start: string | null }) {
  const { t, locale } = useI18n();
  const rules = useRules();
  // With a start, the deadline is worked out for that very booking by `requestExpiry`. Without one
  // there is no moment to count from, so the general delay is given instead: a
  // `pending_response_cutoff_hours` of 12 is worded as a quantity of 12.
  const answer = start
    ? responseByText(t, locale, requestExpiry(start, rules), start)
    : t('booking.responseDeadline', {
        delay: quantityText('heure', rules.pending_response_cutoff_hours, locale),
      });
  return (
    <>
      <T variant="small" color="textMuted">
        {answer}
      </T>
      {conditions !== '' && (
        <T variant="small" color="textMuted">
          {conditions}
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
