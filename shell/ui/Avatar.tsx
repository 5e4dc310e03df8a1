import { Image } from 'expo-image';
import { useState } from 'react';
import { View } from 'react-native';

import { proAvatarUrl } from '@/core/domain/media';
import { settings } from '@/core/domain/settings';
import { makeStyles } from '@/shell/theme';

import { T } from './T';

export interface AvatarProps {
  name: string;
  size?: number;
  /** The stored path, or a picture held as data. */
  photo?: string | null;
}

const SMALL_UP_TO = 64;

/** A photo, or the initials while there is none. */
export function Avatar(props: AvatarProps) {
  // Keyed, so that a new photo gets its own chance after a failed one.
  return <AvatarOfPhoto key={props.photo ?? ''} {...props} />;
}

function AvatarOfPhoto({ name, size = 48, photo }: AvatarProps) {
  const styles = useStyles();
  const [failures, setFailures] = useState(0);
  const circle = [styles.circle, { width: size, height: size, borderRadius: size / 2 }];

  const small = size <= SMALL_UP_TO;
  const attempts = small ? 2 : 1;
  const address =
    failures < attempts
      ? proAvatarUrl(settings.backendUrl, photo, small && failures === 0 ? { size: 128 } : {})
      : null;

  if (address) {
    return (
      <Image
        source={{ uri: address }}
        recyclingKey={address}
        cachePolicy="disk"
        contentFit="cover"
        transition={120}
        aria-hidden
        accessible={false}
        accessibilityIgnoresInvertColors
        // An error that comes twice, or late, counts once.
        onError={() => setFailures((count) => Math.max(count, failures + 1))}
        style={circle}
      />
    );
  }
  return (
    <View aria-hidden importantForAccessibility="no-hide-descendants" style={circle}>
      <T
        variant={size > 56 ? 'title' : 'bodyStrong'}
        maxFontSizeMultiplier={1}
        center
        style={size > 56 ? undefined : styles.smallInitials}
      >
        {initials(name)}
      </T>
    </View>
  );
}

function initials(name: string): string {
  const words = name.split(' ').filter(Boolean).slice(0, 2);
  // Whole characters: an emoji would be cut in half.
  return words.map((word) => Array.from(word)[0]?.toUpperCase()).join('') || '?';
}

const useStyles = makeStyles((colors) => ({
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: colors.border,
    backgroundColor: colors.surface,
  },
  smallInitials: { fontSize: 13, lineHeight: 18 },
}));
