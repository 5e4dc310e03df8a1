import { useMutation, useQueryClient } from '@tanstack/react-query';

import type { ClientCard } from '@/core/api/records';
import { useI18n } from '@/core/i18n/I18nProvider';
import { clientCards } from '@/market/cards/clientCards';

import { ARRIVAL_CARDS_KEY } from './arrivalCard';
import type { Birthday } from './birthday';
import { CardChoice } from './CardChoice';
import { offersOptInText } from './offersOptInText';
import { savePreferences } from './savePreferences';

interface OffersOptInProps {
  card: ClientCard;
  /** Saved with the choice, where the card's own is out of date. */
  birthday?: Birthday;
  onChoose?: () => void;
}

/** Whether the salon may send its offers. */
export function OffersOptIn({ card, birthday, onChoose }: OffersOptInProps) {
  const { locale } = useI18n();
  const text = offersOptInText(locale);
  const queryClient = useQueryClient();
  const isOn = card.marketing === true;
  const choose = useMutation({
    meta: { about: () => text.label(card.salon_name) },
    mutationFn: () => savePreferences(card, { marketing: !isOn, birthday }),
    onSuccess: () =>
      Promise.all([
        queryClient.invalidateQueries({ queryKey: clientCards().queryKey }),
        queryClient.invalidateQueries({ queryKey: ARRIVAL_CARDS_KEY }),
      ]),
  });
  return (
    <CardChoice
      label={text.label(card.salon_name)}
      help={isOn ? text.sentenceOn : text.sentence}
      isOn={isOn}
      choice={choose}
      onPress={() => {
        onChoose?.();
        choose.mutate();
      }}
    />
  );
}
