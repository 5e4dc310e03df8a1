import { StyleSheet, View } from 'react-native';

import { DayStrip } from '@/client/booking/DayStrip';
import { bookableDays } from '@/client/booking/bookableDays';
import { dayLabels } from '@/market/bookings/dayLabels';
import { VisitNudge } from '@/market/catalogue/VisitNudge';
import { spacing } from '@/core/domain/theme';
import { formatTime } from '@/core/i18n/formatting';
import { useI18n } from '@/core/i18n/I18nProvider';
import { Button, Card, FooterNote, Screen, T } from '@/shell/ui';

import { PlaceChoice } from './PlaceChoice';
import { QuantityChoice } from './QuantityChoice';
import { QuoteLines } from './QuoteLines';
import { RefreshFailures } from './RefreshFailures';
import { RequestSummary } from './RequestSummary';
import { SalonPlace } from './SalonPlace';
import { StepIntro } from './StepIntro';
import { TeamChoice } from './TeamChoice';
import { TimeChoice } from './TimeChoice';
import type { BookingRequest } from './useBookingRequest';
import { useTotalText } from './useTotalText';

/** Step one: where, how many, with whom and when. */
export function TimeStep({ request }: { request: BookingRequest }) {
  const { t } = useI18n();
  const { service, offer, inSalon, today, day, change } = request;
  return (
    <Screen footer={<Footer request={request} />}>
      <RefreshFailures request={request} />
      <StepIntro step={1} eyebrow={t('v4.slotsEyebrow')} title={t('v4.slotsHero')} />
      <View style={styles.cards}>
        <RequestSummary request={request} />
        {!inSalon && <VisitNudge compact service={service} />}
        <Price request={request} />
      </View>
      <QuantityChoice request={request} />
      {offer.salon ? (
        <SalonPlace service={service} salon={offer.salon} />
      ) : (
        <PlaceChoice request={request} />
      )}
      <TeamChoice request={request} />
      <DayStrip
        days={bookableDays(today)}
        selected={day}
        captions={[t('booking.todayShort'), t('booking.tomorrowShort')]}
        onSelect={(chosen) => change({ day: chosen, start: null })}
      />
      <TimeChoice request={request} />
    </Screen>
  );
}

function Price({ request }: { request: BookingRequest }) {
  const { t } = useI18n();
  const { isPlaceReady, inSalon } = request;
  return (
    <Card>
      {isPlaceReady ? (
        <QuoteLines request={request} label={() => t('booking.subtotal')}>
          {({ travel_fee_cents }) =>
            !inSalon &&
            travel_fee_cents > 0 && (
              <T variant="small" color="textMuted">
                {t('booking.travelExact')}
              </T>
            )
          }
        </QuoteLines>
      ) : (
        <T color="textMuted">{t('booking.addressForTotal')}</T>
      )}
    </Card>
  );
}

function Footer({ request }: { request: BookingRequest }) {
  const { t, locale } = useI18n();
  const price = useTotalText(request);
  const { draft, day, isPlaceReady, canContinue, change } = request;
  const when = [dayLabels.short(day, locale), draft.start && formatTime(draft.start, locale)];
  const action = !isPlaceReady ? 'v4.pickPlace' : draft.start ? 'v4.continue' : 'v4.pickTime';
  return (
    <View style={styles.footer}>
      <View style={styles.choice}>
        <T variant="small" style={styles.when}>
          {when.filter(Boolean).join(' · ')}
        </T>
        <T variant="bodyStrong">{draft.start ? price : '–'}</T>
      </View>
      <Button title={t(action)} disabled={!canContinue} onPress={() => change({ step: 2 })} />
      <FooterNote text={t('v4.cashFootnote')} />
    </View>
  );
}

const styles = StyleSheet.create({
  cards: { gap: spacing.lg },
  footer: { gap: spacing.sm },
  choice: { flexDirection: 'row', alignItems: 'center', gap: spacing.md },
  when: { flex: 1 },
});
