import { useQuery } from '@tanstack/react-query';
import { StyleSheet, View } from 'react-native';

import { booksAsClient, useAuth } from '@/account/session';
import type { Professional } from '@/core/api/records';
import { spacing } from '@/core/domain/theme';
import { useI18n } from '@/core/i18n/I18nProvider';
import { catalogueQueries } from '@/market/catalogue/catalogueQueries';
import { professionalQueries } from '@/market/catalogue/professionalQueries';
import { openDirections } from '@/market/place/openDirections';
import { BlockNotice, useAccountBlock } from '@/messaging';
import { Notice } from '@/shell/ui';

import { Bio } from './Bio';
import { FavoriteToggle } from './FavoriteToggle';
import { PillLink } from './PillLink';
import { ProfileHead } from './ProfileHead';
import type { ProfileOffers } from './profileOffers';

export interface ProfileAboutProps {
  professional: Professional;
  offers: ProfileOffers;
  categoryId: string | undefined;
}

/** Who it is, where, when the next time is free, and what stands between them and the client. */
export function ProfileAbout({ professional, offers, categoryId }: ProfileAboutProps) {
  const { t } = useI18n();
  const { profile } = useAuth();
  const { mode, shown } = offers;
  const isPaused = professional.accepting_requests === false;
  return (
    <View style={styles.about}>
      <ProfileHead
        professional={professional}
        mode={mode}
        categoryName={useCategoryName(categoryId ?? shown[0]?.service.category_id)}
        nextSlot={useNextSlot(isPaused ? undefined : shown[0]?.id)}
      />
      {isPaused && (
        <Notice tone="warning" icon="pause-circle-outline" text={t('errors.PROFESSIONAL_PAUSED')} />
      )}
      {mode === 'salon' && <Directions professional={professional} />}
      {professional.bio !== '' && <Bio text={professional.bio} />}
      {booksAsClient(profile) && <FavoriteToggle professionalId={professional.id} />}
      {profile !== null && profile.id !== professional.id && <Block id={professional.id} />}
    </View>
  );
}

function useCategoryName(id: string | undefined) {
  const { data: categories } = useQuery(catalogueQueries.categories());
  return categories?.find((category) => category.id === id)?.name;
}

function useNextSlot(offerId: string | undefined) {
  const { data } = useQuery({
    ...professionalQueries.nextSlot(offerId ?? ''),
    enabled: offerId !== undefined,
  });
  // Without a free time the line keeps its place: what follows may be under a finger.
  return offerId === undefined ? null : (data ?? undefined);
}

function Directions({ professional }: { professional: Professional }) {
  const { t } = useI18n();
  const { salon_latitude: latitude, salon_longitude: longitude } = professional;
  if (typeof latitude !== 'number' || typeof longitude !== 'number') return null;
  return (
    <PillLink
      role="link"
      icon="location-outline"
      label={t('v4.directions')}
      onPress={() => openDirections({ latitude, longitude })}
    />
  );
}

function Block({ id }: { id: string }) {
  return <BlockNotice status={useAccountBlock({ kind: 'professional', id }, true).status} />;
}

const styles = StyleSheet.create({
  about: { marginTop: spacing.lg, gap: spacing.md },
});
