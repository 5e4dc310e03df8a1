import { useQuery } from '@tanstack/react-query';
import { StyleSheet, View } from 'react-native';

import { ServiceArt } from '@/client/discovery/catalogue/ServiceArt';
import { galleryQueries } from '@/client/discovery/gallery/galleryQueries';
import { ProGalleryStrip } from '@/client/discovery/gallery/ProGalleryStrip';
import type { Professional } from '@/core/api/records';
import { spacing } from '@/core/domain/theme';
import { catalogueQueries } from '@/market/catalogue/catalogueQueries';

export interface ProfilePicturesProps {
  professional: Professional;
  /** Gives its sign to whoever has published no photo. */
  categoryId: string | undefined;
}

export function ProfilePictures({ professional, categoryId }: ProfilePicturesProps) {
  const { data: photos } = useQuery(galleryQueries.published(professional.id));
  const { data: categories } = useQuery(catalogueQueries.categories());
  if (photos?.length) {
    return (
      <View style={styles.gallery}>
        <ProGalleryStrip professionalId={professional.id} />
      </View>
    );
  }
  const icon = categories?.find(({ id }) => id === categoryId)?.icon;
  return <ServiceArt tall name={professional.display_name} icon={icon ?? 'sparkles-outline'} />;
}

const styles = StyleSheet.create({
  // Nothing stands above this section that it would have to keep away from.
  gallery: { marginTop: -spacing.xl },
});
