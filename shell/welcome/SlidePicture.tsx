import { View } from 'react-native';

import { elevation, spacing } from '@/core/domain/theme';
import { makeStyles } from '@/shell/theme';
import { Icon, type IconName } from '@/shell/ui';

import { BrandMark } from './BrandMark';
import { BrandWordmark } from './BrandWordmark';

const FULL_SIZE = 196;
const SMALLEST_SIZE = 64;

export interface SlidePictureProps {
  /** The brand when there is none. */
  icon: IconName | null;
  /** The height left by the text; a low screen gets a smaller picture, or none. */
  room: number;
}

export function SlidePicture({ icon, room }: SlidePictureProps) {
  const styles = useStyles();
  if (room < SMALLEST_SIZE) return null;

  if (!icon) {
    return (
      <View style={styles.brand}>
        <BrandMark size={Math.min(96, room)} />
        {room >= FULL_SIZE && <BrandWordmark width={120} />}
      </View>
    );
  }
  const size = Math.min(FULL_SIZE, room);
  const scale = size / FULL_SIZE;
  return (
    <View style={[styles.halo, round(size)]}>
      <View style={[styles.disc, round(128 * scale)]}>
        <Icon name={icon} size={60 * scale} color="textOnAccent" />
      </View>
    </View>
  );
}

const round = (size: number) => ({ width: size, height: size, borderRadius: size / 2 });

const useStyles = makeStyles((colors) => ({
  brand: { alignItems: 'center', gap: spacing.lg, marginBottom: spacing.lg },
  halo: {
    alignItems: 'center',
    justifyContent: 'center',
    marginBottom: spacing.lg,
    backgroundColor: colors.accentSoft,
  },
  disc: {
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.accent,
    ...elevation.accent,
  },
}));
