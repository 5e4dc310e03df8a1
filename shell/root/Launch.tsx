import { router, useIsFocused } from 'expo-router';
import { useEffect, useRef } from 'react';
import { ActivityIndicator, Image, View } from 'react-native';

import { useAuth } from '@/account/session';
import logo from '@/assets/icon.png';
import { brand } from '@/core/domain/brand';
import { spacing } from '@/core/domain/theme';
import { useI18n } from '@/core/i18n/I18nProvider';
import { plainStorage } from '@/platform/plainStorage';
import { makeStyles, useTheme } from '@/shell/theme';
import { SPACE_KEY } from '@/shell/ui/goBack';
import { T } from '@/shell/ui/T';
import { firstScreen, WELCOME_SEEN_KEY, type LaunchMemory } from './firstScreen';
import { takeLangReturn } from './langReturn';

/** The first route of an ordinary start: shows the brand and gives way to the first real screen. */
export function Launch() {
  const styles = useStyles();
  const { colors } = useTheme();
  const { t } = useI18n();
  const { profile } = useAuth();
  const role = profile?.role ?? null;
  // A call that was answered before the app had started stands above us, and is not to be replaced.
  const isInFront = useIsFocused();
  // Taken once: reading it removes it, and the account may still change before we leave.
  const langReturn = useRef<ReturnType<typeof takeLangReturn>>(undefined);

  useEffect(() => {
    if (!isInFront) return;
    let isSuperseded = false;
    langReturn.current ??= takeLangReturn();
    void recall(langReturn.current).then((memory) => {
      if (!isSuperseded) router.replace(firstScreen(role, memory));
    });
    return () => {
      isSuperseded = true;
    };
  }, [role, isInFront]);

  return (
    <View style={styles.page}>
      <Image source={logo} accessible aria-label={`Logo ${brand.name}`} style={styles.logo} />
      <T variant="title" center>
        {brand.name}
      </T>
      <T color="textMuted" center>
        {t('common.tagline')}
      </T>
      <ActivityIndicator color={colors.accent} style={styles.activity} />
    </View>
  );
}

async function recall(langReturn: ReturnType<typeof takeLangReturn>): Promise<LaunchMemory> {
  try {
    const [space, welcomeSeen] = await Promise.all([
      plainStorage.getItem(SPACE_KEY),
      plainStorage.getItem(WELCOME_SEEN_KEY),
    ]);
    return { space, welcomeSeen, langReturn: await langReturn };
  } catch {
    return { space: null, welcomeSeen: null, langReturn: null };
  }
}

const useStyles = makeStyles((colors) => ({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.sm,
    padding: spacing.xl,
    backgroundColor: colors.background,
  },
  logo: { width: 96, height: 96, marginBottom: spacing.lg },
  activity: { marginTop: spacing.xl },
}));
