import { useQuery } from '@tanstack/react-query';
import { router } from 'expo-router';

import type { SalonLink } from '@/core/domain/salonLink';
import { useI18n } from '@/core/i18n/I18nProvider';
import { getDeviceId } from '@/shell/root/deviceId';
import { Card, Spoken, T } from '@/shell/ui';

import { AccountPrompt } from './AccountPrompt';
import { arrivalCard } from './arrivalCard';
import { cardProgress } from './cardProgress';
import { loyaltyCardText } from './loyaltyCardText';
import { OffersOptIn } from './OffersOptIn';
import { WalletButton } from './WalletButton';

interface ArrivalLoyaltySlotProps extends SalonLink {
  signedIn: boolean;
}

/** The client's loyalty card under the check-in; nothing where the salon has no programme. */
export function ArrivalLoyaltySlot({ signedIn, ...link }: ArrivalLoyaltySlotProps) {
  const { locale } = useI18n();
  const card = useQuery(arrivalCard(link, signedIn)).data;
  if (!card?.loyalty) return null;

  const text = loyaltyCardText(locale);
  const { inCycle, target, ready } = cardProgress(card.loyalty);
  return (
    <>
      <Card>
        <T variant="small" color="textMuted">
          {card.salon_name}
        </T>
        <T variant="heading" role="heading">
          {text.title}
        </T>
        <T>{card.loyalty.reward}</T>
        <Spoken variant="bodyStrong" text={ready ? text.ready : text.progress(inCycle, target)} />
        <T variant="small" color="textMuted">
          {text.onePerDay}
        </T>
      </Card>
      <WalletButton card={card} getDevice={getDeviceId} />
      {card.anonymous ? (
        <AccountPrompt
          anonymous
          visits={card.loyalty.visits}
          rewardReady={ready}
          onCreate={() => router.push('/(auth)/sign-up')}
        />
      ) : (
        <Card>
          <OffersOptIn card={card} />
        </Card>
      )}
    </>
  );
}
