import { queryOptions, useQuery } from '@tanstack/react-query';
import { Image } from 'expo-image';
import { Linking, View } from 'react-native';

import { api } from '@/core/api/backend';
import type { BookingExtra } from '@/core/api/records';
import { MINUTE_MS } from '@/core/domain/instants';
import { spacing } from '@/core/domain/theme';
import { useI18n } from '@/core/i18n/I18nProvider';
import { makeStyles } from '@/shell/theme';
import { Pressable } from '@/shell/ui';

type PhotographedExtra = Pick<BookingExtra, 'id' | 'photo_paths'>;

const extraPhotos = ({ id, photo_paths }: PhotographedExtra) =>
  queryOptions({
    queryKey: ['extraPhotos', id, photo_paths],
    queryFn: () => api.customer.getExtraPhotoUrls(photo_paths),
    // The addresses are signed for 10 minutes.
    staleTime: 8 * MINUTE_MS,
  });

/** What the professional found, in pictures. A press opens one in full. */
export function ExtraPhotos({ extra }: { extra: PhotographedExtra }) {
  const { t } = useI18n();
  const styles = useStyles();
  const { data: addresses = [] } = useQuery(extraPhotos(extra));
  if (addresses.length === 0) return null;
  return (
    <View style={styles.photos}>
      {addresses.map((address, index) => (
        <Pressable
          key={address}
          role="button"
          aria-label={`${t('extra.photos')} ${index + 1}`}
          onPress={() => void Linking.openURL(address).catch(() => {})}
        >
          <Image source={{ uri: address }} contentFit="cover" aria-hidden style={styles.photo} />
        </Pressable>
      ))}
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  photos: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.sm },
  photo: { width: 96, height: 96, borderRadius: 10, backgroundColor: colors.surfaceMuted },
}));
