import { useMutation } from '@tanstack/react-query';
import { router, Stack } from 'expo-router';

import { brand } from '@/core/domain/brand';
import { useI18n } from '@/core/i18n/I18nProvider';
import { professionalIdOf } from '@/shell/root/links/routeOfWebLink';
import { Button, Gap, Notice, Screen } from '@/shell/ui';

/** `slug` leads to the salon itself, when the link names one. */
export function InvalidArrivalLink({ slug }: { slug: string | null }) {
  const { t } = useI18n();
  return (
    <Screen>
      <Stack.Screen options={{ title: brand.name }} />
      <Notice tone="danger" text={t('errors.ARRIVAL_LINK_INVALID')} />
      {slug && (
        <>
          <Gap />
          <SeeSalon slug={slug} />
        </>
      )}
    </Screen>
  );
}

function SeeSalon({ slug }: { slug: string }) {
  const { t } = useI18n();
  const find = useMutation({
    mutationFn: () => professionalIdOf(slug),
    meta: { quiet: true },
  });
  const open = (id: string | null) => {
    if (id) router.push({ pathname: '/professional/[id]', params: { id } });
    else router.replace('/(tabs)');
  };
  return (
    <Button
      variant="secondary"
      icon="storefront-outline"
      title={t('arrival.seeSalon')}
      loading={find.isPending}
      onPress={() => find.mutate(undefined, { onSuccess: open })}
    />
  );
}
