import { ScrollView, StyleSheet, View } from 'react-native';

import { useI18n } from '@/core/i18n/I18nProvider';

import { slides } from './slides';
import type { Pages } from './usePages';
import { WelcomeSlide } from './WelcomeSlide';

export function WelcomePager({ list, size, onLayout, onScroll }: Pages) {
  const { rtl } = useI18n();
  const ordered = rtl ? [...slides].reverse() : slides;
  return (
    <View style={styles.fill} onLayout={({ nativeEvent }) => onLayout(nativeEvent.layout)}>
      {size.width > 0 && (
        <ScrollView
          ref={list}
          horizontal
          pagingEnabled
          showsHorizontalScrollIndicator={false}
          scrollEventThrottle={32}
          onScroll={({ nativeEvent }) => onScroll(nativeEvent.contentOffset.x)}
          style={styles.leftToRight}
        >
          {ordered.map((slide) => (
            <WelcomeSlide key={slide.key} slide={slide} {...size} />
          ))}
        </ScrollView>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  // Each platform counts the offset of a mirrored list in its own way; so the pages are put in
  // order here.
  leftToRight: { direction: 'ltr' },
});
