import { useMutation, useQuery, useQueryClient } from '@tanstack/react-query';
import { Stack } from 'expo-router';
import { useState } from 'react';
import { View } from 'react-native';

import { useAuth } from '@/account/session';
import { api } from '@/core/api/backend';
import type { GalleryPhoto } from '@/core/api/records';
import { GALLERY_SUGGESTED_PHOTOS } from '@/core/domain/media';
import { spacing } from '@/core/domain/theme';
import { useI18n } from '@/core/i18n/I18nProvider';
import { confirm, Empty, Notice, Query, Screen, T } from '@/shell/ui';
import { usePullToRefresh } from '@/shell/ui/usePullToRefresh';

import { AddPhotos, type GalleryOutcome } from './AddPhotos';
import { MY_GALLERY_KEY, myGallery } from './galleryQueries';
import { GalleryRow } from './GalleryRow';
import { countedPhotos } from './sendGalleryPhotos';
import { useGalleryFailure } from './useGalleryFailure';

/** All photos of a professional's salon and work, in the order in which clients see them. */
export function GalleryScreen() {
  const { t } = useI18n();
  const { ready, profile } = useAuth();
  const gallery = useQuery({ ...myGallery(), enabled: profile !== null });
  const [outcome, setOutcome] = useState<GalleryOutcome>(null);
  const pull = usePullToRefresh(async () => {
    setOutcome(withoutProblem);
    if (profile) await gallery.refetch();
  });
  // A read that nobody asks for would stay under way for ever.
  const shown = ready && !profile ? { ...gallery, isPending: false, data: [] } : gallery;
  return (
    <Screen {...pull}>
      <Stack.Screen options={{ title: t('gallery.title') }} />
      <Query query={shown}>
        {(photos) => <Portfolio photos={photos} outcome={outcome} onOutcome={setOutcome} />}
      </Query>
    </Screen>
  );
}

const withoutProblem = (outcome: GalleryOutcome): GalleryOutcome =>
  outcome && 'problem' in outcome ? null : outcome;

interface PortfolioProps {
  photos: readonly GalleryPhoto[];
  outcome: GalleryOutcome;
  onOutcome: (outcome: GalleryOutcome | typeof withoutProblem) => void;
}

function Portfolio({ photos, outcome, onOutcome }: PortfolioProps) {
  const { t } = useI18n();
  const queryClient = useQueryClient();
  const failureText = useGalleryFailure();
  const count = countedPhotos(photos);

  const onSaved = async () => {
    onOutcome(withoutProblem);
    await queryClient.refetchQueries({ queryKey: MY_GALLERY_KEY });
  };
  const onError = (failure: unknown) => {
    onOutcome({ problem: failureText(failure) });
    // Usually it means that the list here is out of date.
    void queryClient.invalidateQueries({ queryKey: MY_GALLERY_KEY });
  };
  // Under way until the list is read again: the next move starts from the new order.
  const change = useMutation({
    meta: { about: 'gallery.title' },
    mutationFn: (run: () => Promise<void>) => run(),
    onSuccess: onSaved,
    onError,
  });

  const move = (from: number, to: number) => {
    const ids = photos.map(({ id }) => id);
    ids.splice(to, 0, ...ids.splice(from, 1));
    change.mutate(() => api.pro.reorderGallery(ids));
  };
  const remove = async (id: string) => {
    const buttons = { ok: t('gallery.remove'), cancel: t('common.cancel') };
    if (!(await confirm(t('gallery.removeConfirm'), undefined, buttons))) return;
    change.mutate(() => api.pro.removeGalleryPhoto(id));
  };

  return (
    <View style={{ gap: spacing.md }}>
      <T variant="small" color="textMuted">
        {t('gallery.intro')}
      </T>
      <Notice icon="shield-checkmark-outline" text={t('gallery.rules')} />
      <View>
        <T variant="bodyStrong">{t('gallery.count', { n: count })}</T>
        {count < GALLERY_SUGGESTED_PHOTOS && <T color="textMuted">{t('gallery.suggest')}</T>}
      </View>
      <AddPhotos withCaption photos={photos} outcome={outcome} onOutcome={onOutcome} />
      {photos.length === 0 && <Empty icon="images-outline" title={t('gallery.empty')} />}
      {photos.map((photo, index) => (
        <GalleryRow
          key={photo.id}
          photo={photo}
          first={index === 0}
          last={index === photos.length - 1}
          busy={change.isPending}
          onUp={() => move(index, index - 1)}
          onDown={() => move(index, index + 1)}
          onRemove={() => void remove(photo.id)}
          onSaved={onSaved}
          onError={onError}
        />
      ))}
    </View>
  );
}
