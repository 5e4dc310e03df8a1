import { useQueryClient } from '@tanstack/react-query';

import { usePro, type Flash } from '@/pro/kit';

import { RemoveButton } from '../RemoveButton';
import type { CustomOffersApi } from './customOffers';
import { offersKey } from './offerQueries';

export interface WithdrawOfferProps {
  api: CustomOffersApi;
  id: string;
  title: string;
  proId: string;
  flash: Pick<Flash, 'ok'>;
}

export function WithdrawOffer({ api, id, title, proId, flash }: WithdrawOfferProps) {
  const t = usePro().tx.services.offers;
  const queryClient = useQueryClient();
  return (
    <RemoveButton
      label={t.withdraw}
      question={t.withdrawConfirm}
      name={title}
      remove={() => api.withdraw(proId, id)}
      onRemoved={() => flash.ok(t.withdrawn)}
      readAgain={() => queryClient.invalidateQueries({ queryKey: offersKey(proId) })}
    />
  );
}
