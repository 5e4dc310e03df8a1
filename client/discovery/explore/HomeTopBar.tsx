import { useRouter } from 'expo-router';
import { StyleSheet, View } from 'react-native';

import { useAuth } from '@/account/session';
import { brand } from '@/core/domain/brand';
import { spacing } from '@/core/domain/theme';
import { useI18n } from '@/core/i18n/I18nProvider';
import { WordmarkText } from '@/shell/ui';

import { LocationChip, type LocationChipProps } from './LocationChip';
import { NotificationBell } from './NotificationBell';
import { RoundButton } from './RoundButton';

export interface HomeTopBarProps {
  location: LocationChipProps;
}

export function HomeTopBar({ location }: HomeTopBarProps) {
  const { t } = useI18n();
  const { profile } = useAuth();
  const router = useRouter();
  return (
    <View style={styles.bar}>
      <WordmarkText aria-label={brand.name} style={styles.wordmark} />
      <View style={styles.location}>
        <LocationChip {...location} />
      </View>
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
  );
}

const styles = StyleSheet.create({
  bar: {
    minHeight: 60,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 9,
    marginBottom: spacing.md,
  },
  wordmark: { fontSize: 37, lineHeight: 40, letterSpacing: -3.5 },
  location: { flex: 1, alignItems: 'center' },
});
