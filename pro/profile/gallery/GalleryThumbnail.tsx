import { Image } from 'expo-image';
import { View } from 'react-native';

import type { GalleryPhoto } from '@/core/api/records';
import { proGalleryUrl } from '@/core/domain/media';
import { settings } from '@/core/domain/settings';
import { radius } from '@/core/domain/theme';
import { makeStyles } from '@/shell/theme';
import { Icon } from '@/shell/ui';

export interface GalleryThumbnailProps {
  photo: Pick<GalleryPhoto, 'storage_path'>;
  size: number;
}

/** A square, as on the professional's public page. What it is about stands beside it. */
export function GalleryThumbnail({ photo, size }: GalleryThumbnailProps) {
  const styles = useStyles();
  const address = proGalleryUrl(settings.backendUrl, photo.storage_path, { thumb: true });
  const square = [styles.square, { width: size, height: size }];
  if (!address) {
    return (
      <View style={square}>
        <Icon name="image-outline" size={24} color="textMuted" />
      </View>
    );
  }
  return (
    <Image
      source={{ uri: address }}
      recyclingKey={address}
      cachePolicy="disk"
      contentFit="cover"
      aria-hidden
      accessible={false}
      accessibilityIgnoresInvertColors
      style={square}
    />
  );
}

const useStyles = makeStyles((colors) => ({
  square: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.lg,
    backgroundColor: colors.surfaceMuted,
  },
}));
