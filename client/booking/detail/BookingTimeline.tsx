import { View } from 'react-native';

import { textsFor } from '@/core/domain/featureTexts';
import { spacing } from '@/core/domain/theme';
import type { FeatureTexts, Locale } from '@/core/domain/types';
import { formatDateTime } from '@/core/i18n/formatting';
import { useI18n } from '@/core/i18n/I18nProvider';
import type { Translator } from '@/core/i18n/translate';
import { makeStyles } from '@/shell/theme';
import { Card, Section, T } from '@/shell/ui';

import { useBookingDetail } from './BookingDetailContext';

/** What has happened to the booking, oldest first. */
export function BookingTimeline() {
  const { t, locale } = useI18n();
  const styles = useStyles();
  const { history } = useBookingDetail();
  return (
    <Section title={t('booking.timeline')}>
      <Card style={styles.card}>
        {history.map((change, index) => {
          const isLast = index === history.length - 1;
          return (
            <View key={change.id} style={styles.entry}>
              <View style={styles.rail}>
                <View style={isLast ? styles.lastDot : styles.dot} />
                {!isLast && <View style={styles.line} />}
              </View>
              <View style={[styles.texts, !isLast && styles.apart]}>
                <T variant="bodyStrong">
                  {change.from_status === change.to_status
                    ? eventLabel(change.note, t, locale)
                    : t(`booking.status.${change.to_status}`)}
                </T>
                <T variant="caption" color="textMuted">
                  {formatDateTime(change.created_at, locale)}
                </T>
              </View>
            </View>
          );
        })}
      </Card>
    </Section>
  );
}

/** For a change that kept the status: only its note, which the backend writes in French, tells what. */
function eventLabel(note: string | null, t: Translator, locale: Locale): string {
  if (note?.startsWith('Complément')) return t('extra.timeline');
  return /prix/i.test(note ?? '') ? textsFor(priceEvent, locale) : t('booking.slotChange');
}

const priceEvent: FeatureTexts<string> = {
  fr: 'Proposition de prix',
  ar: 'اقتراح ثمن',
  en: 'Price proposal',
  es: 'Propuesta de precio',
};

const useStyles = makeStyles((colors) => ({
  card: { gap: 0 },
  entry: { flexDirection: 'row', gap: spacing.md },
  // As wide as the last dot with its ring, so that all dots stand in one line.
  rail: { width: 20, alignItems: 'center', paddingTop: 5 },
  dot: { width: 12, height: 12, borderRadius: 6, backgroundColor: colors.borderStrong },
  lastDot: {
    width: 20,
    height: 20,
    marginTop: -3,
    borderWidth: 3,
    borderRadius: 10,
    borderColor: colors.accentSoft,
    backgroundColor: colors.accent,
  },
  line: { flex: 1, width: 2, minHeight: 18, marginVertical: 2, backgroundColor: colors.border },
  texts: { flex: 1 },
  apart: { paddingBottom: spacing.md },
}));
