import { useMutation, useQueryClient } from '@tanstack/react-query';

import { api } from '@/core/api/backend';
import type { ClientCard } from '@/core/api/records';
import { useI18n } from '@/core/i18n/I18nProvider';
import { clientCards } from '@/market/cards/clientCards';

import { CardChoice } from './CardChoice';
import { offersOptInText } from './offersOptInText';

/** Whether the card tells of its stamps. Nothing where the server doesn't offer that. */
export function CardNotifsToggle({ card }: { card: ClientCard }) {
  const { locale } = useI18n();
  const text = offersOptInText(locale);
  const queryClient = useQueryClient();
  const isOn = card.loyalty_notifs !== false;
  const choose = useMutation({
    meta: { about: () => text.notifsLabel },
    mutationFn: () => api.salon.loyaltyNotifs(card.id, !isOn),
    onSuccess: () => queryClient.invalidateQueries({ queryKey: clientCards().queryKey }),
  });
  if (card.loyalty_notifs === undefined) return null;
  return (
    <CardChoice
      label={text.notifsLabel}
      help={text.notifsSentence}
      isOn={isOn}
      choice={choose}
      onPress={() => choose.mutate()}
    />
  );
}
