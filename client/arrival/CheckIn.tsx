import { useQuery } from '@tanstack/react-query';
import { Stack, useIsFocused } from 'expo-router';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useAuth } from '@/account/session';
import { ArrivalLoyaltySlot } from '@/client/cards';
import { brand } from '@/core/domain/brand';
import type { ArrivalInfo } from '@/core/api/records';
import { toApiError } from '@/core/domain/errors';
import type { SalonLink } from '@/core/domain/salonLink';
import { spacing } from '@/core/domain/theme';
import { useI18n } from '@/core/i18n/I18nProvider';
import { Hero, Notice, Query, Screen } from '@/shell/ui';
import { usePullToRefresh } from '@/shell/ui/usePullToRefresh';

import { useArrive, useCancelArrival, type Arriving } from './arrivalActions';
import { ArrivalCard } from './ArrivalCard';
import { ArrivalForm } from './ArrivalForm';
import { arrivalQueries, currentArrival } from './arrivalQueries';
import { InvalidArrivalLink } from './InvalidArrivalLink';
import { useArrivalStatus } from './useArrivalStatus';

/** From the door to the chair: the form, then the place in the line. */
export function CheckIn({ link }: { link: SalonLink }) {
  const { profile } = useAuth();
  const info = useQuery(arrivalQueries.info(link, profile?.id));
  const guest = useQuery(arrivalQueries.guest());
  const pull = usePullToRefresh(info.refetch);

  if (!info.data && toApiError(info.error).code === 'ARRIVAL_LINK_INVALID') {
    return <InvalidArrivalLink slug={link.slug} />;
  }
  return (
    <Screen {...(profile && pull)}>
      <Stack.Screen options={{ title: info.data?.name ?? brand.name }} />
      <Query query={{ ...info, isPending: info.isPending || guest.isPending }}>
        {(found) => (
          <View style={styles.parts}>
            <Visit link={link} info={found} />
            <ArrivalLoyaltySlot {...link} signedIn={profile !== null} />
          </View>
        )}
      </Query>
    </Screen>
  );
}

function Visit({ link, info }: { link: SalonLink; info: ArrivalInfo }) {
  const { t } = useI18n();
  const isVisible = useIsFocused();
  const guest = useQuery(arrivalQueries.guest()).data;
  const arrival = info.is_staff ? null : currentArrival(info.arrival, guest, link.slug);
  useArrivalStatus(arrival, isVisible);
  // Kept here: the form comes back after a cancelled arrival.
  const arrive = useArrive(link);
  const cancel = useCancelArrival();
  const [draft, setDraft] = useState<Arriving>({ memberId: null, name: '' });

  return (
    <>
      <Hero
        title={t('arrival.title', { salon: info.name })}
        body={info.is_staff || arrival ? undefined : t('arrival.intro')}
      />
      {info.is_staff ? (
        <Notice tone="neutral" text={t('errors.ARRIVAL_OWN_SALON')} />
      ) : arrival ? (
        <ArrivalCard
          arrival={arrival}
          cancel={cancel}
          onCancel={() => cancel.mutate(arrival, { onSuccess: () => arrive.reset() })}
        />
      ) : (
        <ArrivalForm
          info={info}
          arrive={arrive}
          cancel={cancel}
          draft={draft}
          onChange={setDraft}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({ parts: { gap: spacing.lg } });
