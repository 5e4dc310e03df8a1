import { Stack } from 'expo-router';

import { useAuth } from '@/account/session';
import { brand } from '@/core/domain/brand';
import { readSalonLink, readSlug, type LinkParameter } from '@/core/domain/salonLink';
import { Loading, Screen } from '@/shell/ui';

import { CheckIn } from './CheckIn';
import { InvalidArrivalLink } from './InvalidArrivalLink';

export interface ArrivalScreenProps {
  slug?: LinkParameter;
  token?: LinkParameter;
}

/** A client who has scanned the code at a salon's door says so, with an account or without. */
export function ArrivalScreen(given: ArrivalScreenProps) {
  const { profile, ready } = useAuth();
  const link = readSalonLink(given);
  if (!link) return <InvalidArrivalLink slug={readSlug(given.slug)} />;
  if (!ready) {
    return (
      <Screen>
        <Stack.Screen options={{ title: brand.name }} />
        <Loading />
      </Screen>
    );
  }
  return <CheckIn key={[profile?.id, link.slug, link.token].join()} link={link} />;
}
