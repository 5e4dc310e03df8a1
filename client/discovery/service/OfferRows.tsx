import { View } from 'react-native';

import { useGradually } from '@/client/discovery/listings/useGradually';
import type { OfferListing } from '@/core/api/records';
import { useI18n } from '@/core/i18n/I18nProvider';
import { useLayout } from '@/shell/theme';
import { Grid } from '@/shell/ui';

import { OfferRow, type OfferRowProps } from './OfferRow';

export interface OfferRowsProps extends Pick<OfferRowProps, 'service' | 'onSelect'> {
  offers: readonly OfferListing[];
  selectedId: string | null;
}

export function OfferRows({ offers, selectedId, ...row }: OfferRowsProps) {
  const { t } = useI18n();
  const { tablet } = useLayout();
  const drawn = useGradually(offers);
  return (
    <View role="radiogroup" aria-label={t('v4.professionals')}>
      <Grid gap={0} columns={tablet ? 2 : 1}>
        {drawn.map((offer) => {
          const id = offer.professional_service_id;
          return <OfferRow key={id} offer={offer} selected={id === selectedId} {...row} />;
        })}
      </Grid>
    </View>
  );
}
