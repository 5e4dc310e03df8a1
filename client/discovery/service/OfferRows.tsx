import { View } from 'react-native';

import type { OfferListing } from '@/core/api/records';
import { useI18n } from '@/core/i18n/I18nProvider';
import { useLayout } from '@/shell/theme';
import { SeenGrid } from '@/shell/ui';

import { OfferRow, type OfferRowProps } from './OfferRow';

export interface OfferRowsProps extends Pick<OfferRowProps, 'service' | 'onSelect'> {
  offers: readonly OfferListing[];
  selectedId: string | null;
}

export function OfferRows({ offers, selectedId, ...row }: OfferRowsProps) {
  const { t } = useI18n();
  const { tablet } = useLayout();
  return (
    <View role="radiogroup" aria-label={t('v4.professionals')}>
      <SeenGrid
        gap={0}
        columns={tablet ? 2 : 1}
        rows={offers}
        renderRow={(offer) => {
          const id = offer.professional_service_id;
          return <OfferRow key={id} offer={offer} selected={id === selectedId} {...row} />;
        }}
      />
    </View>
  );
}
