import { api } from '@/core/api/backend';
import { useAlert, useLang, useSave } from '@/pro/kit';
import { Button, T } from '@/shell/ui';

import { clientsText } from '../../clients/clientsText';
import { SavedNotice } from '../SavedNotice';
import { redeemErrorCode } from './redeemErrorCode';
import { selfLoyaltyText } from './selfLoyaltyText';

/** Notes that a client was given the reward of a full card. */
export function RewardGiven({ clientId }: { clientId: string }) {
  const { lang } = useLang();
  const tx = clientsText(lang);
  const save = useSave();
  const alert = useAlert();

  const redeem = async () => {
    let isOwnCard = false;
    await save.run(
      'redeem',
      async () => {
        try {
          await api.salon.redeem(clientId);
        } catch (failure) {
          isOwnCard = redeemErrorCode(failure) === 'SELF_LOYALTY';
          if (!isOwnCard) throw failure;
          void alert(selfLoyaltyText(lang));
        }
      },
      () => (isOwnCard ? null : tx.ok.saved),
      tx.redeem,
    );
  };
  return (
    <>
      <T variant="small" color="textMuted">
        {tx.loyaltyHelp}
      </T>
      <Button
        variant="secondary"
        icon="gift-outline"
        title={tx.redeem}
        loading={save.busy !== null}
        onPress={() => void redeem()}
      />
      <SavedNotice text={save.flash} />
    </>
  );
}
