import { View } from 'react-native';

import { formatDistance } from '@/core/domain/salonPlaces';
import { useI18n } from '@/core/i18n/I18nProvider';
import { makeStyles } from '@/shell/theme';
import { T } from '@/shell/ui';

import { metresPerPixel } from './tiles';

const MAX_WIDTH = 90;
const LENGTHS_M = [5000, 2000, 1000, 500, 200, 100, 50, 20, 10];

/** Without tiles it is all that tells how far a drag goes. */
export function MapScale({ latitude, zoom }: { latitude: number; zoom: number }) {
  const { locale } = useI18n();
  const styles = useStyles();
  const widthOf = (metres: number) => metres / metresPerPixel(latitude, zoom);
  const length = LENGTHS_M.find((metres) => widthOf(metres) <= MAX_WIDTH);
  if (length === undefined) return null;
  return (
    <View style={styles.scale} aria-hidden>
      <T variant="caption" maxFontSizeMultiplier={1.3} style={styles.label}>
        {formatDistance(length, locale)}
      </T>
      <View style={[styles.bar, { width: widthOf(length) }]} />
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  scale: { position: 'absolute', left: 8, bottom: 6, pointerEvents: 'none' },
  label: { fontSize: 10, lineHeight: 14 },
  bar: {
    height: 5,
    borderWidth: 1.5,
    borderTopWidth: 0,
    borderColor: colors.text,
  },
}));
