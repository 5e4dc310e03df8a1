import { Image } from 'expo-image';
import { useState } from 'react';
import { Platform, StyleSheet, Text, View } from 'react-native';

import { hiddenFromReader } from '@/shell/ui/readerLabels';
import { proAvatarUrl } from '@/core/domain/media';
import { settings } from '@/core/domain/settings';
import { textStart } from '@/core/i18n/direction';
import { useI18n } from '@/core/i18n/I18nProvider';
import { fontStyle, useTheme } from '@/shell/theme';
import { CatalogIcon } from '@/shell/ui';

export interface ServiceArtProps {
  name: string;
  /** The category's icon, as the catalogue names it; a photo takes its place. */
  icon: string;
  tall?: boolean;
  /** The stored path. */
  photo?: string | null;
}

const artColors = {
  light: { fill: '#F6DDE8', edge: '#D9A3BC', arch: '#FFF6FA', name: '#6D2244' },
  dark: { fill: '#3C303C', edge: '#5A4A58', arch: '#4A3C49', name: '#E2BCD2' },
};

/** The drawn head of a card: an arch with a photo or an icon, and the name beside it. */
export function ServiceArt({ name, icon, tall = false, photo }: ServiceArtProps) {
  const { scheme, colors } = useTheme();
  const art = artColors[scheme];
  return (
    <View
      {...hiddenFromReader(true)}
      style={[styles.art, tall && styles.tall, { backgroundColor: art.fill }]}
    >
      <View style={[styles.band, { backgroundColor: colors.surface }]} />
      <View style={[styles.arch, { borderColor: art.edge, backgroundColor: art.arch }]}>
        {/* Keyed, so that a new photo gets its own chance after a failed one. */}
        <ArchPicture key={photo ?? ''} icon={icon} tall={tall} photo={photo} />
      </View>
      <ArtName name={name} color={art.name} />
    </View>
  );
}

/** A name of this many letters still fits on two lines in the large size. */
const LARGE_UP_TO = 18;
const ARABIC_LETTERS = /\p{Script=Arabic}/u;

/** Part of the drawing: the letters follow the name's script, not the app's language. */
function ArtName({ name, color }: { name: string; color: string }) {
  const { rtl } = useI18n();
  const face = ARABIC_LETTERS.test(name)
    ? [fontStyle('title', true), styles.arabicName]
    : [styles.latinName, name.length > LARGE_UP_TO && styles.longName];
  return (
    <Text
      numberOfLines={2}
      maxFontSizeMultiplier={1.2}
      style={[styles.name, face, { color, textAlign: textStart(!rtl) }]}
    >
      {`${name.toLowerCase()}.`}
    </Text>
  );
}

type ArchPictureProps = Required<Pick<ServiceArtProps, 'icon' | 'tall'>> &
  Pick<ServiceArtProps, 'photo'>;

function ArchPicture({ icon, tall, photo }: ArchPictureProps) {
  const [failures, setFailures] = useState(0);
  // Older photos have no small variant.
  const address =
    failures < 2
      ? proAvatarUrl(settings.backendUrl, photo, failures === 0 ? { size: 128 } : {})
      : null;
  if (!address) return <CatalogIcon name={icon} size={tall ? 46 : 38} />;

  const size = tall ? 64 : 60;
  return (
    <Image
      source={{ uri: address }}
      recyclingKey={address}
      cachePolicy="disk"
      contentFit="cover"
      transition={120}
      accessible={false}
      accessibilityIgnoresInvertColors
      // An error that comes twice counts once.
      onError={() => setFailures((count) => Math.max(count, failures + 1))}
      style={[styles.photo, { width: size, height: size, borderRadius: size / 2 }]}
    />
  );
}

const styles = StyleSheet.create({
  art: { height: 125, overflow: 'hidden' },
  tall: { height: 172, borderRadius: 26 },
  band: {
    position: 'absolute',
    top: -40,
    bottom: -40,
    start: '48%',
    width: 46,
    opacity: 0.28,
    transform: [{ rotate: '25deg' }],
  },
  arch: {
    position: 'absolute',
    top: 22,
    start: 36,
    width: 84,
    height: 128,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 8,
    borderTopStartRadius: 48,
    borderTopEndRadius: 48,
  },
  photo: { transform: [{ translateY: -12 }] },
  name: { position: 'absolute', top: 26, end: 20, maxWidth: '55%' },
  latinName: {
    fontFamily: Platform.select({ ios: 'Georgia', android: 'serif', default: 'Georgia, serif' }),
    fontStyle: 'italic',
    fontSize: 28,
    lineHeight: 30,
    letterSpacing: -0.8,
  },
  longName: { fontSize: 22, lineHeight: 26 },
  // No Arabic letters have a slanted form, and two lines of them are higher.
  arabicName: { fontSize: 22, lineHeight: 38 },
});
