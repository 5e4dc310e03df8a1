import { ScrollView, StyleSheet } from 'react-native';

import { spacing } from '@/core/domain/theme';
import { useI18n } from '@/core/i18n/I18nProvider';
import { T } from '@/shell/ui';

import { SlidePicture } from './SlidePicture';
import type { Slide } from './slides';

/** Two lines of title and three of body, with what lies between them. */
const TEXT_HEIGHT = 216;

export interface WelcomeSlideProps {
  slide: Slide;
  width: number;
  height: number;
}

export function WelcomeSlide({ slide, width, height }: WelcomeSlideProps) {
  const { t } = useI18n();
  return (
    // With large letters the text would run under the buttons.
    <ScrollView
      style={{ width, height }}
      contentContainerStyle={styles.page}
      showsVerticalScrollIndicator={false}
      alwaysBounceVertical={false}
    >
      <SlidePicture icon={slide.icon} room={height - TEXT_HEIGHT} />
      <T variant="display" role="heading" center>
        {t(`onboarding.${slide.key}Title`)}
      </T>
      <T color="textMuted" center style={styles.body}>
        {t(`onboarding.${slide.key}Body`)}
      </T>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.lg,
    paddingHorizontal: spacing.xl,
  },
  body: { fontSize: 18, lineHeight: 28, maxWidth: 420 },
});
