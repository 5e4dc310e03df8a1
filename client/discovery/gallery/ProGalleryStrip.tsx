import { useQuery } from '@tanstack/react-query';
import { Image } from 'expo-image';
import { useState } from 'react';
import { ScrollView, View } from 'react-native';

import { proGalleryUrl } from '@/core/domain/media';
import { settings } from '@/core/domain/settings';
import { radius, spacing } from '@/core/domain/theme';
import { useI18n } from '@/core/i18n/I18nProvider';
import { makeStyles } from '@/shell/theme';
import { Pressable, Section, usePressFeedback } from '@/shell/ui';

import { galleryQueries } from './galleryQueries';
import { shownCaption } from './photoTexts';
import { GalleryViewer } from './GalleryViewer';

export interface ProGalleryStripProps {
  professionalId: string;
}

/** The photos of a professional's work; nothing while there are none. */
export function ProGalleryStrip({ professionalId }: ProGalleryStripProps) {
  const { t } = useI18n();
  const styles = useStyles();
  const feedback = usePressFeedback();
  const { data: photos } = useQuery(galleryQueries.published(professionalId));
  const [openedAt, setOpenedAt] = useState<number | null>(null);
  if (!photos?.length) return null;

  return (
    <Section title={t('gallery.publicTitle')}>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.strip}
      >
        {photos.map((photo, index) => {
          const address = proGalleryUrl(settings.backendUrl, photo.storage_path, { thumb: true });
          return (
            <Pressable
              key={photo.id}
              role="button"
              aria-label={
                shownCaption(photo) || t('gallery.position', { n: index + 1, total: photos.length })
              }
              onPress={() => setOpenedAt(index)}
              style={({ pressed }) => [styles.thumbnail, feedback(pressed)]}
            >
              {address ? (
                <Image
                  source={{ uri: address }}
                  recyclingKey={address}
                  cachePolicy="disk"
                  contentFit="cover"
                  aria-hidden
                  accessible={false}
                  accessibilityIgnoresInvertColors
                  style={styles.photo}
                />
              ) : (
                <View style={styles.photo} />
              )}
            </Pressable>
          );
        })}
      </ScrollView>
      {openedAt !== null && (
        <GalleryViewer rows={photos} start={openedAt} onClose={() => setOpenedAt(null)} />
      )}
    </Section>
  );
}

const SIZE = 112;

const useStyles = makeStyles((colors) => ({
  strip: { gap: spacing.sm },
  thumbnail: {
    width: SIZE,
    height: SIZE,
    overflow: 'hidden',
    borderRadius: radius.lg,
    backgroundColor: colors.surfaceMuted,
  },
  photo: { width: SIZE, height: SIZE },
}));
