/*
 * Draws the bar at the top of the home tab: the wordmark, the location chip and a round button at
 * the end. The window's width and the size of the letters decide whether the chip stands in the
 * bar or in a row below it. The session decides the button: a bell with a profile, a way to sign
 * in without one.
 */
import { useRouter } from 'expo-router';
import { StyleSheet, View } from 'react-native';

import { useAuth } from '@/account/session';
import { brand } from '@/core/domain/brand';
import { spacing } from '@/core/domain/theme';
import { useI18n } from '@/core/i18n/I18nProvider';
import { letterScale, useLayout } from '@/shell/theme';
import { WordmarkText } from '@/shell/ui';

import { LocationChip, type LocationChipProps } from './LocationChip';
import { NotificationBell } from './NotificationBell';
import { RoundButton } from './RoundButton';

export interface HomeTopBarProps {
  location: LocationChipProps;
}

/** The room that the name, the place and the button need side by side, for letters of the usual size. */
const ONE_ROW_WIDTH = 250;
/** The place's letters grow no further. */
const LARGEST_LETTERS = 1.5;

export function HomeTopBar({ location }: HomeTopBarProps) {
  const { t } = useI18n();
  const { profile } = useAuth();
  const router = useRouter();
  const { width } = useLayout();
  // Large letters count as a narrower window. At a width of 360, a scale of 1 gives 360 and one
  // row; a scale of 2 is capped at 1.5 and gives 240, which is under 250, so the chip moves below.
  const isOneRow = width / Math.min(letterScale(), LARGEST_LETTERS) >= ONE_ROW_WIDTH;
  // The middle box stays in the bar even when the chip has moved out, because its flex of 1 keeps
  // the button at the far end.
  return (
    <View style={styles.top}>
      <View style={styles.bar}>
        <WordmarkText aria-label={brand.name} style={styles.wordmark} />
        <View style={styles.location}>{isOneRow && <LocationChip {...location} />}</View>
        {profile ? (
          <NotificationBell />
        ) : (
          <RoundButton
            icon="person-outline"
            label={t('auth.signIn')}
            onPress={() => router.push('/(auth)/sign-in')}
          />
        )}
      </View>
      {!isOneRow && (
        <View style={styles.below}>
          <LocationChip {...location} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  top: { alignItems: 'flex-start', marginBottom: spacing.md },
  bar: {
    width: '100%',
    minHeight: 60,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 9,
  },
  wordmark: { fontSize: 37, lineHeight: 40, letterSpacing: -3.5 },
  location: { flex: 1, alignItems: 'center' },
  // Its icon stands below the first letter of the name.
  below: { marginStart: -6 },
});
