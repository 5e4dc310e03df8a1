import { router } from 'expo-router';
import { useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { minTouchTarget, spacing } from '@/core/domain/theme';
import { useI18n } from '@/core/i18n/I18nProvider';
import { plainStorage } from '@/platform/plainStorage';
import { makeStyles, useLayout } from '@/shell/theme';
import { WELCOME_SEEN_KEY } from '@/shell/root/firstScreen';
import { Button } from '@/shell/ui';
import { useSideEdge } from '@/shell/ui/useSideEdge';

import { slides } from './slides';
import { usePages } from './usePages';
import { WelcomeDots } from './WelcomeDots';
import { WelcomePager } from './WelcomePager';

const LAST = slides.length - 1;

/** On a phone held sideways, buttons below each other would leave the slide no room. */
const LOW_SCREEN = 480;

export function Welcome() {
  const styles = useStyles();
  const { t, rtl } = useI18n();
  const { reading } = useLayout();
  const insets = useSafeAreaInsets();
  const edge = useSideEdge();
  const isLow = useWindowDimensions().height < LOW_SCREEN;
  const button = isLow && styles.sideBySide;
  const pages = usePages(slides.length, rtl);
  const { index, goTo } = pages;
  const [back, forward] = rtl
    ? (['arrow-forward', 'arrow-back'] as const)
    : (['arrow-back', 'arrow-forward'] as const);

  const enter = (navigate: () => void) => {
    // If this fails, the slides are shown once more.
    plainStorage.setItem(WELCOME_SEEN_KEY, '1').catch(() => {});
    navigate();
  };

  return (
    <View style={[styles.root, { paddingHorizontal: edge }]}>
      <View
        style={[
          styles.column,
          {
            maxWidth: reading,
            paddingTop: insets.top + spacing.sm,
            paddingBottom: insets.bottom + spacing.lg,
          },
        ]}
      >
        <View style={styles.top}>
          <View style={styles.slot}>
            {index > 0 && (
              <Button
                title={t('common.back')}
                variant="ghost"
                icon={back}
                onPress={() => goTo(index - 1)}
              />
            )}
          </View>
          <View style={styles.slot}>
            {index < LAST && (
              <Button title={t('onboarding.skip')} variant="ghost" onPress={() => goTo(LAST)} />
            )}
          </View>
        </View>
        <WelcomePager {...pages} />
        <WelcomeDots index={index} />
        <View style={[styles.actions, isLow && styles.row]}>
          {index === LAST ? (
            <Button
              title={t('onboarding.createAccount')}
              variant="strong"
              style={button}
              onPress={() => enter(() => router.push('/(auth)/sign-up'))}
            />
          ) : (
            <Button
              title={t('common.continue')}
              variant="strong"
              icon={forward}
              style={button}
              onPress={() => goTo(index + 1)}
            />
          )}
          <Button
            title={t('onboarding.haveAccount')}
            variant="secondary"
            icon="log-in-outline"
            style={button}
            onPress={() => enter(() => router.push('/(auth)/sign-in'))}
          />
          <Button
            title={t('onboarding.browse')}
            variant="ghost"
            style={button}
            onPress={() => enter(() => router.replace('/(tabs)'))}
          />
        </View>
      </View>
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  root: { flex: 1, backgroundColor: colors.background },
  column: { flex: 1, width: '100%', alignSelf: 'center' },
  top: {
    minHeight: 52,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: spacing.xl,
  },
  slot: { minWidth: minTouchTarget, minHeight: minTouchTarget },
  actions: { gap: spacing.md, paddingHorizontal: spacing.xl },
  row: { flexDirection: 'row', flexWrap: 'wrap' },
  sideBySide: { flexGrow: 1 },
}));
