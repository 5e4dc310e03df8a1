import { api } from '@/core/api/backend';
import { loyaltyLine, loyaltyText, type LoyaltyReward } from '@/pro/kit';
import { Button, confirm } from '@/shell/ui';

import { useProLang } from '../useProLang';
import { useBookingDetail } from '../detail/BookingDetailContext';

export function RemoveReward({ reward }: { reward: LoyaltyReward }) {
  const { tx, locale, money } = useProLang();
  const { booking, busy, act, setLoyaltyNotice } = useBookingDetail();
  const texts = loyaltyText(locale);
  const remove = async () => {
    const buttons = { ok: texts.remove, cancel: tx.cancelBtn };
    if (!(await confirm(texts.removeAsk, loyaltyLine(reward, money, texts), buttons))) return;
    const takeBack = () => api.pro.applyLoyaltyReward(booking.id, 'none', null);
    if (await act('loyaltyNone', takeBack)) setLoyaltyNotice(texts.removed);
  };
  return (
    <Button
      variant="danger"
      icon="close"
      title={texts.remove}
      loading={busy === 'loyaltyNone'}
      onPress={() => void remove()}
    />
  );
}
