import { useQuery } from '@tanstack/react-query';
import { Image } from 'expo-image';
import { useState } from 'react';
import { Pressable, View } from 'react-native';

import { spacing } from '@/core/domain/theme';
import { makeStyles } from '@/shell/theme';
import { T } from '@/shell/ui';

import { useProLang } from '../actions/useProLang';
import { useBookingDetail } from './BookingDetailContext';
import { detailQueries } from './detailQueries';
import { PhotoViewer } from './PhotoViewer';

/** What the client shows of the place or the problem. */
export function ClientPhotos() {
  const { tx } = useProLang();
  const styles = useStyles();
  const { booking } = useBookingDetail();
  const [viewed, setViewed] = useState<string | null>(null);
  const { data: addresses = [] } = useQuery({
    ...detailQueries.photos(booking),
    enabled: booking.contact_visible && booking.photo_paths.length > 0,
  });
  if (addresses.length === 0) return null;
  return (
    <View style={styles.block}>
      <T variant="small" color="textMuted">
        {tx.photos}
      </T>
      <View style={styles.photos}>
        {addresses.map((address, index) => (
          <Pressable
            key={address}
            role="button"
            aria-label={`${tx.photos} ${index + 1}`}
            onPress={() => setViewed(address)}
          >
            <Image source={{ uri: address }} contentFit="cover" style={styles.photo} />
          </Pressable>
        ))}
      </View>
      {viewed && <PhotoViewer address={viewed} onClose={() => setViewed(null)} />}
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  block: { gap: spacing.sm },
  photos: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.sm },
  photo: { width: 88, height: 88, borderRadius: 12, backgroundColor: colors.surfaceMuted },
}));
