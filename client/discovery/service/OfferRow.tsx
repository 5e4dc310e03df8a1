import { useRouter } from 'expo-router';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import type { OfferListing } from '@/core/api/records';
import { spacing } from '@/core/domain/theme';
import type { Service } from '@/core/domain/types';
import { formatMoney } from '@/core/i18n/formatting';
import { useI18n } from '@/core/i18n/I18nProvider';
import { letterScale, oneDecimal } from '@/shell/theme';
import { Avatar, Button, Icon, T } from '@/shell/ui';

import { offerReaderLabel } from './offerReaderLabel';
import { PickRow } from '@/shell/ui/PickRow';

export interface OfferRowProps {
  service: Pick<Service, 'min_quantity'>;
  offer: OfferListing;
  selected: boolean;
  /** Null gives up the choice. */
  onSelect: (offerId: string | null) => void;
}

export const OfferRow = memo(function OfferRow({
  service,
  offer,
  selected,
  onSelect,
}: OfferRowProps) {
  const { t, locale } = useI18n();
  const router = useRouter();
  const { id, display_name, avatar_path, rating_avg, rating_count, is_demo } = offer.professional;

  const price = formatMoney(offer.price_cents * service.min_quantity, locale);
  const priceNote = t('service.travelExcluded');
  const rating = rating_count
    ? `${oneDecimal(rating_avg, locale)} · ${t('pro.reviewsCount', { count: rating_count })}`
    : t('pro.new');
  const meta = [rating, t('pro.verified'), is_demo && t('demo.fictitious')]
    .filter(Boolean)
    .join(' · ');

  return (
    <View style={styles.cell}>
      <PickRow
        label={offerReaderLabel({ name: display_name, price, priceNote, meta })}
        selected={selected}
        onPress={() => onSelect(selected ? null : offer.professional_service_id)}
      >
        <Avatar name={display_name} photo={avatar_path} size={44} />
        <View style={styles.texts}>
          <T variant="bodyStrong" numberOfLines={Math.ceil(letterScale())}>
            {display_name}
          </T>
          <View style={styles.meta}>
            <View style={styles.metaIcon}>
              <Icon
                name={rating_count ? 'star' : 'shield-checkmark-outline'}
                size={14}
                color="textMuted"
              />
            </View>
            <T
              variant="small"
              color="textMuted"
              numberOfLines={2 * Math.ceil(letterScale())}
              style={styles.metaText}
            >
              {meta}
            </T>
          </View>
          <View style={styles.price}>
            <T variant="bodyStrong" color="accent">
              {price}
            </T>
            <T variant="caption" color="textMuted">
              {priceNote}
            </T>
          </View>
        </View>
      </PickRow>
      {selected && (
        <Button
          variant="ghost"
          title={t('pro.about')}
          onPress={() => router.push({ pathname: '/professional/[id]', params: { id } })}
        />
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  cell: { gap: spacing.sm },
  texts: { flex: 1, gap: 2 },
  meta: { flexDirection: 'row', alignItems: 'flex-start', gap: 5 },
  metaIcon: { marginTop: 3 },
  metaText: { flex: 1 },
  price: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: 6 },
});
