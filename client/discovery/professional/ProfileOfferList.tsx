import { useQuery } from '@tanstack/react-query';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { catalogueQueries } from '@/market/catalogue/catalogueQueries';
import { spacing } from '@/core/domain/theme';
import type { OfferWithService } from '@/core/api/records';
import { useI18n } from '@/core/i18n/I18nProvider';
import { Button, Section, T } from '@/shell/ui';

import { offerFamilies, type OfferFamily } from './profileOffers';
import { ProfileOfferRow } from './ProfileOfferRow';

/** As many offers as a category shows before the others are asked for. */
const FOLD_AT = 5;

export interface ProfileOfferListProps {
  offers: readonly OfferWithService[];
  /** Adds the travel fee to each offer. */
  atHome: boolean;
  chosenId: string | null;
  onChoose: (offerId: string | null) => void;
}

export function ProfileOfferList({ offers, atHome, chosenId, onChoose }: ProfileOfferListProps) {
  const { t } = useI18n();
  const { data: categories } = useQuery(catalogueQueries.categories());
  const [unfolded, setUnfolded] = useState<readonly string[]>([]);
  const families = offerFamilies(offers);

  const isOpen = ({ id, items }: OfferFamily) =>
    unfolded.includes(id) || items.slice(FOLD_AT).some((offer) => offer.id === chosenId);

  return (
    <Section
      title={t('v4.prestations')}
      hint={t('v4.pickServiceHint')}
      action={
        <T variant="small" color="textMuted">
          {t('v4.proPrices')}
        </T>
      }
    >
      {families.length === 0 && <T color="textMuted">{t('v4.noPros')}</T>}
      <View role="radiogroup" aria-label={t('v4.prestations')} style={styles.families}>
        {families.map((family) => {
          const items = isOpen(family) ? family.items : family.items.slice(0, FOLD_AT);
          const hidden = family.items.length - items.length;
          return (
            <View key={family.id}>
              {families.length > 1 && (
                <T variant="caption" color="textMuted" role="heading" aria-level={3}>
                  {categories?.find(({ id }) => id === family.id)?.name ?? ''}
                </T>
              )}
              {items.map((offer) => (
                <ProfileOfferRow
                  key={offer.id}
                  offer={offer}
                  atHome={atHome}
                  selected={offer.id === chosenId}
                  onPress={() => onChoose(offer.id === chosenId ? null : offer.id)}
                />
              ))}
              {hidden > 0 && (
                <Button
                  variant="ghost"
                  title={
                    hidden === 1 ? t('v4.moreServicesOne') : t('v4.moreServices', { n: hidden })
                  }
                  onPress={() => setUnfolded([...unfolded, family.id])}
                  style={styles.more}
                />
              )}
            </View>
          );
        })}
      </View>
    </Section>
  );
}

const styles = StyleSheet.create({
  families: { gap: spacing.lg },
  more: { marginTop: spacing.md },
});
