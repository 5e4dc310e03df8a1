import { useQuery } from '@tanstack/react-query';
import { router } from 'expo-router';
import { useState } from 'react';
import { ScrollView, View } from 'react-native';

import type { GalleryPhoto } from '@/core/api/records';
import { spacing } from '@/core/domain/theme';
import { useI18n } from '@/core/i18n/I18nProvider';
import { Panel } from '@/pro/kit';
import { makeStyles, useTheme } from '@/shell/theme';
import { Button, Query, T } from '@/shell/ui';

import { AddPhotos, type GalleryOutcome } from './AddPhotos';
import { myGallery } from './galleryQueries';
import { galleryStatus } from './galleryStatus';
import { GalleryThumbnail } from './GalleryThumbnail';
import { countedPhotos } from './sendGalleryPhotos';

export interface GalleryPanelProps {
  /** Within another panel. */
  bare?: boolean;
}

/** The gallery in short, on the professional's profile. */
export function GalleryPanel({ bare = false }: GalleryPanelProps) {
  const { t } = useI18n();
  // Photos can be added before the others are there.
  const gallery = useQuery({ ...myGallery(), placeholderData: [] });
  const content = <Query query={gallery}>{(photos) => <Photos photos={photos} />}</Query>;
  if (!bare) return <Panel title={t('gallery.title')}>{content}</Panel>;
  return (
    <View style={{ gap: spacing.sm }}>
      <T variant="bodyStrong" role="heading">
        {t('gallery.title')}
      </T>
      {content}
    </View>
  );
}

function Photos({ photos }: { photos: readonly GalleryPhoto[] }) {
  const { t } = useI18n();
  const styles = useStyles();
  const [outcome, setOutcome] = useState<GalleryOutcome>(null);
  return (
    <View style={styles.photos}>
      <T variant="small" color="textMuted">
        {t('gallery.intro')}
      </T>
      <T variant="bodyStrong">{t('gallery.count', { n: countedPhotos(photos) })}</T>
      {photos.length > 0 && (
        <ScrollView
          horizontal
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={styles.strip}
        >
          {photos.map((photo) => (
            <PhotoWithStatus key={photo.id} photo={photo} />
          ))}
        </ScrollView>
      )}
      <AddPhotos photos={photos} outcome={outcome} onOutcome={setOutcome} />
      {photos.length > 0 && (
        <Button
          variant="ghost"
          icon="create-outline"
          title={t('gallery.manage')}
          onPress={() => router.push('/pro-gallery')}
          style={styles.link}
        />
      )}
    </View>
  );
}

function PhotoWithStatus({ photo }: { photo: GalleryPhoto }) {
  const { t } = useI18n();
  const styles = useStyles();
  const { tones } = useTheme();
  return (
    <View accessible role="img" aria-label={t(`gallery.${photo.status}`)}>
      <GalleryThumbnail photo={photo} size={72} />
      <View style={[styles.dot, { backgroundColor: tones[galleryStatus[photo.status].tone].fg }]} />
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  photos: { gap: spacing.sm },
  strip: { gap: spacing.sm },
  link: { alignSelf: 'flex-start' },
  dot: {
    position: 'absolute',
    top: 2,
    end: 2,
    width: 16,
    height: 16,
    borderWidth: 2,
    borderColor: colors.surface,
    borderRadius: 8,
  },
}));
