/*
 * Offers each permitted quantity as a chip in a sideways-scrolling radio group, for services
 * priced per unit. The chosen number goes to the draft and returns as `work.quantity`, which
 * decides the selected chip. A service with a minimum above one also gets a notice of what that
 * minimum costs.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import { serviceUnit } from '@/market/catalogue/serviceUnit';
import { spacing } from '@/core/domain/theme';
import { formatMoney } from '@/core/i18n/formatting';
import { useI18n } from '@/core/i18n/I18nProvider';
import { quantityText, unitName } from '@/core/i18n/localizedContent';
import { Chip, Notice, Section } from '@/shell/ui';

import type { RequestedWork } from './useRequestedWork';
import type { ChangeDraft } from './useRequestDraft';

export interface QuantityChoiceProps {
  work: RequestedWork;
  change: ChangeDraft;
}

/** How many, for a service sold by the piece or by the hour. */
export function QuantityChoice({ work, change }: QuantityChoiceProps) {
  const { t, locale } = useI18n();
  const { service, offer, quantity } = work;
  if (service.pricing_type !== 'per_unit') return null;

  // May be missing: the title then gets an empty unit and the minimum notice is left out.
  const unit = serviceUnit(service);
  // The notice prices the minimum, not the current choice: 2 units at 2500 cents show 5000 cents
  // even when 4 are selected.
  const { min_quantity: least, max_quantity: most } = service;
  const title = t('service.quantity', { unit: unit ? unitName(unit, locale) : '' });
  // Both bounds are included, hence the + 1: 2 to 5 gives a length of 4 and the choices 2, 3, 4,
  // 5. Equal bounds give a single chip.
  const choices = Array.from({ length: most - least + 1 }, (_, n) => least + n);
  return (
    <Section title={title}>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} style={styles.strip}>
        <View role="radiogroup" aria-label={title} style={styles.choices}>
          {choices.map((choice) => (
            <Chip
              key={choice}
              radio
              label={String(choice)}
              selected={choice === quantity}
              // A time is free for one length only, and a price offered for one amount.
              onPress={() => change({ quantity: choice, start: null, offer: null })}
            />
          ))}
        </View>
      </ScrollView>
      {least > 1 && unit && (
        <Notice
          tone="neutral"
          icon="time-outline"
          text={t('service.minimumNotice', {
            quantity: quantityText(unit, least, locale),
            price: formatMoney(offer.priceCents * least, locale),
          })}
        />
      )}
    </Section>
  );
}

/**
 * The strip's negative margin and the row's equal padding cancel out, so chips scroll to the edges
 * while the first one starts in line with the content.
 */
const styles = StyleSheet.create({
  strip: { marginHorizontal: -spacing.lg },
  // The chosen chip's mark stands out above it.
  choices: {
    flexDirection: 'row',
    gap: spacing.sm,
    paddingTop: spacing.sm,
    paddingHorizontal: spacing.lg,
  },
});
