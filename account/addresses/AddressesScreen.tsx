import { useQuery } from '@tanstack/react-query';
import { Stack, useRouter } from 'expo-router';

import { placeQueries } from '@/market/place/placeQueries';
import { useI18n } from '@/core/i18n/I18nProvider';
import {
  Button,
  Empty,
  Gap,
  Grid,
  Loading,
  Notice,
  Query,
  Screen,
  useAnswered,
  useErrorMessage,
} from '@/shell/ui';

import { AddressCard } from './AddressCard';
import { useAddressActions } from './useAddressActions';

/** Where home services take place. */
export function AddressesScreen() {
  const { t } = useI18n();
  const router = useRouter();
  const errorMessage = useErrorMessage();
  const addresses = useQuery(placeQueries.addresses());
  const zones = useQuery(placeQueries.zones());
  const isOpen = useAnswered(addresses, zones);
  const { error, makeDefault, remove } = useAddressActions();

  return (
    <>
      <Stack.Screen options={{ title: t('address.title') }} />
      <Screen
        footer={
          <Button
            icon="add"
            title={t('address.add')}
            onPress={() => router.push('/addresses/edit')}
          />
        }
      >
        {error && (
          <>
            <Notice tone="danger" text={errorMessage(error)} />
            <Gap />
          </>
        )}
        {isOpen ? (
          <Query query={addresses}>
            {(rows) =>
              rows.length === 0 ? (
                <Empty icon="location-outline" title={t('address.empty')} />
              ) : (
                <Grid columns={1}>
                  {rows.map((address) => (
                    <AddressCard
                      key={address.id}
                      address={address}
                      zoneName={zones.data?.find(({ id }) => id === address.zone_id)?.name}
                      onMakeDefault={() => makeDefault(address.id)}
                      onRemove={() => void remove(address.id)}
                    />
                  ))}
                </Grid>
              )
            }
          </Query>
        ) : (
          <Loading />
        )}
      </Screen>
    </>
  );
}
