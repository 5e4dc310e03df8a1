import { Linking, StyleSheet, View } from 'react-native';

import { directionsLinks } from '@/core/domain/places';
import { spacing } from '@/core/domain/theme';
import { Button, T } from '@/shell/ui';

import { useProLang } from '../useProLang';
import { useBookingDetail } from './BookingDetailContext';
import { SideBySide, sideStyle } from './SideBySide';

const open = (link: string) => void Linking.openURL(link).catch(() => {});

/** The way to the client, in the professional's own map app. */
export function Directions({ latitude, longitude }: { latitude: number; longitude: number }) {
  const { tx } = useProLang();
  const { address_accuracy_m: accuracy } = useBookingDetail().booking;
  const { google, waze } = directionsLinks(latitude, longitude);
  return (
    <View style={styles.directions}>
      <T variant="small" color="textMuted">
        {tx.position + (accuracy ? ` · ${tx.accuracy(accuracy)}` : '')}
      </T>
      <SideBySide>
        <Button
          variant="danger"
          icon="navigate-outline"
          title={tx.directionsGoogle}
          onPress={() => open(google)}
          style={sideStyle}
        />
        <Button
          variant="danger"
          icon="car-outline"
          title={tx.directionsWaze}
          onPress={() => open(waze)}
          style={sideStyle}
        />
      </SideBySide>
    </View>
  );
}

const styles = StyleSheet.create({ directions: { gap: spacing.sm } });
