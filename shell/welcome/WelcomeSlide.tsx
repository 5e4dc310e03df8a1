import { ScrollView, View } from 'react-native';

import { elevation, spacing } from '@/core/domain/theme';
import { useI18n } from '@/core/i18n/I18nProvider';
import { makeStyles } from '@/shell/theme';
import { Icon, T } from '@/shell/ui';

import { BrandMark } from './BrandMark';
import { BrandWordmark } from './BrandWordmark';
import type { Slide } from './slides';

export interface WelcomeSlideProps {
  slide: Slide;
  width: number;
  height: number;
}

export function WelcomeSlide({ slide, width, height }: WelcomeSlideProps) {
  const styles = useStyles();
  const { t } = useI18n();
  return (
    // On a low screen, or with large letters, the text would run under the buttons.
    <ScrollView
      style={{ width, height }}
      contentContainerStyle={styles.page}
      showsVerticalScrollIndicator={false}
      alwaysBounceVertical={false}
    >
      {slide.icon ? (
        <View style={styles.halo}>
          <View style={styles.disc}>
            <Icon name={slide.icon} size={60} color="textOnAccent" />
          </View>
        </View>
      ) : (
        <View style={styles.brand}>
          <BrandMark size={96} />
          <BrandWordmark width={120} />
        </View>
      )}
      <T variant="display" role="heading" center>
        {t(`onboarding.${slide.key}Title`)}
      </T>
      <T color="textMuted" center style={styles.body}>
        {t(`onboarding.${slide.key}Body`)}
      </T>
    </ScrollView>
  );
}

const useStyles = makeStyles((colors) => ({
  page: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.lg,
    paddingHorizontal: spacing.xl,
  },
  brand: { alignItems: 'center', gap: spacing.lg, marginBottom: spacing.lg },
  halo: {
    width: 196,
    height: 196,
    borderRadius: 98,
    alignItems: 'center',
    justifyContent: 'center',
    marginBottom: spacing.lg,
    backgroundColor: colors.accentSoft,
  },
  disc: {
    width: 128,
    height: 128,
    borderRadius: 64,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.accent,
    ...elevation.accent,
  },
  body: { fontSize: 18, lineHeight: 28, maxWidth: 420 },
}));
