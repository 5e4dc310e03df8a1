import { useQuery, type UseQueryResult } from '@tanstack/react-query';
import { Stack } from 'expo-router';
import { useRef, useState } from 'react';
import { StyleSheet, View, type ScrollView } from 'react-native';

import { booksAsClient, useAuth } from '@/account/session';
import { catalogueQueries } from '@/market/catalogue/catalogueQueries';
import { ServiceArt } from '@/client/discovery/catalogue/ServiceArt';
import { galleryQueries } from '@/client/discovery/gallery/galleryQueries';
import { ProGalleryStrip } from '@/client/discovery/gallery/ProGalleryStrip';
import { useLocationMode, type RouteParameter } from '@/market/place/locationMode';
import { openDirections } from '@/market/place/openDirections';
import type { ProfessionalWithOffers } from '@/core/api/records';
import { travelsToClients } from '@/core/domain/professionalKind';
import { spacing } from '@/core/domain/theme';
import { useI18n } from '@/core/i18n/I18nProvider';
import { BlockNotice, ProfileMenu, useAccountBlock } from '@/messaging';
import {
  headerBackButton,
  headerSides,
  Notice,
  Query,
  Screen,
  useHeaderMirrored,
} from '@/shell/ui';
import { usePullToRefresh } from '@/shell/ui/usePullToRefresh';

import { Bio } from './Bio';
import { FavoriteToggle } from './FavoriteToggle';
import { PillLink } from './PillLink';
import { PlaceChoice } from './PlaceChoice';
import { professionalQueries } from '@/market/catalogue/professionalQueries';
import { ProfileFooter } from './ProfileFooter';
import { ProfileHead } from './ProfileHead';
import { ProfileOfferList } from './ProfileOfferList';
import { lowestOffer, profileOffers } from './profileOffers';
import { ProfileReviews } from './ProfileReviews';
import { SalonTeam } from './SalonTeam';

export interface ProfessionalProfileProps {
  page: ProfessionalWithOffers;
  read: UseQueryResult<ProfessionalWithOffers | null>;
  mode: RouteParameter;
  categoryId: string | undefined;
}

export function ProfessionalProfile(props: ProfessionalProfileProps) {
  const { page, read, categoryId } = props;
  const { professional } = page;
  const { t } = useI18n();
  const { profile } = useAuth();
  const mirrored = useHeaderMirrored();
  const isOther = profile !== null && profile.id !== professional.id;
  const target = { kind: 'professional', id: professional.id } as const;
  const { status: blockStatus } = useAccountBlock(target, isOther);
  const [wantedMode, setMode] = useLocationMode(props.mode);
  const [chosenId, choose] = useState<string | null>(null);
  const scroll = useRef<ScrollView>(null);
  const offersTop = useRef(0);

  const offers = profileOffers(professional, page.offers, wantedMode, categoryId);
  const { mode, shown } = offers;
  const [first] = shown;
  const chosen = shown.find(({ id }) => id === chosenId);
  const lowest = lowestOffer(shown, categoryId);
  const isPaused = professional.accepting_requests === false;

  const { data: photos } = useQuery(galleryQueries.published(professional.id));
  const { data: categories } = useQuery(catalogueQueries.categories());
  const headCategoryId = categoryId ?? first?.service.category_id;
  const category = categories?.find(({ id }) => id === headCategoryId);
  const canSearchSlot = first !== undefined && !isPaused;
  const nextSlot = useQuery({
    ...professionalQueries.nextSlot(first?.id ?? ''),
    enabled: canSearchSlot,
  });
  const reviews = useQuery(professionalQueries.reviews(professional.id));

  const isPlace = first ? mode === 'salon' : !travelsToClients(professional.kind);
  const { salon_latitude: latitude, salon_longitude: longitude } = professional;
  const canGetThere =
    mode === 'salon' && typeof latitude === 'number' && typeof longitude === 'number';

  const pull = usePullToRefresh(() =>
    Promise.all([read.refetch(), reviews.refetch(), canSearchSlot && nextSlot.refetch()]),
  );
  const pickOffer = () => {
    if (first && shown.length === 1) choose(first.id);
    else scroll.current?.scrollTo({ y: Math.max(0, offersTop.current - 12), animated: true });
  };

  return (
    <Screen
      scrollRef={scroll}
      {...pull}
      footer={
        lowest && (
          <ProfileFooter
            mode={mode}
            chosen={chosen}
            lowest={lowest}
            isPaused={isPaused}
            onPick={pickOffer}
          />
        )
      }
    >
      <Stack.Screen
        options={{
          title: t(isPlace ? 'v4.yourPlace' : 'v4.yourPro'),
          ...headerSides(
            mirrored,
            headerBackButton,
            isOther
              ? () => <ProfileMenu pro target={target} name={professional.display_name} />
              : undefined,
          ),
        }}
      />
      <Query query={read}>
        {() => (
          <>
            {photos?.length ? (
              <View style={styles.gallery}>
                <ProGalleryStrip professionalId={professional.id} />
              </View>
            ) : (
              <ServiceArt
                tall
                name={professional.display_name}
                icon={category?.icon ?? 'sparkles-outline'}
              />
            )}
            <View style={styles.about}>
              <ProfileHead
                professional={professional}
                mode={mode}
                categoryName={category?.name}
                nextSlot={canSearchSlot ? nextSlot.data : null}
              />
              {isPaused && (
                <Notice
                  tone="warning"
                  icon="pause-circle-outline"
                  text={t('errors.PROFESSIONAL_PAUSED')}
                />
              )}
              {canGetThere && (
                <PillLink
                  role="link"
                  icon="location-outline"
                  label={t('v4.directions')}
                  onPress={() => openDirections({ latitude, longitude })}
                />
              )}
              {professional.bio !== '' && <Bio text={professional.bio} />}
              {booksAsClient(profile) && <FavoriteToggle professionalId={professional.id} />}
              <BlockNotice status={blockStatus} />
            </View>
            {mode === 'salon' && <SalonTeam salon={professional.id} chosen={chosen} />}
            <PlaceChoice
              offers={offers}
              wantsHome={wantedMode === 'home'}
              onChange={(next) => {
                setMode(next);
                choose(null);
              }}
            />
            <View
              onLayout={({ nativeEvent }) => {
                offersTop.current = nativeEvent.layout.y;
              }}
            />
            <ProfileOfferList
              offers={shown}
              atHome={mode === 'home'}
              chosenId={chosenId}
              onChoose={choose}
            />
            <ProfileReviews professional={professional} />
          </>
        )}
      </Query>
    </Screen>
  );
}

const styles = StyleSheet.create({
  // Nothing stands above this section that it would have to keep away from.
  gallery: { marginTop: -spacing.xl },
  about: { marginTop: spacing.lg, gap: spacing.md },
});
