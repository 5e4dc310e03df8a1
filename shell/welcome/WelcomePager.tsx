import { Platform, ScrollView, StyleSheet, View } from 'react-native';

import { useI18n } from '@/core/i18n/I18nProvider';

import { slides } from './slides';
import type { Pages } from './usePages';
import { WelcomeSlide } from './WelcomeSlide';

// Each platform counts the offset of a mirrored list in its own way; so the pages are put in order
// here. A browser takes the direction as a property, and phones as a style.
const leftToRight: object =
  Platform.OS === 'web' ? { dir: 'ltr' } : { style: { direction: 'ltr' } };

export function WelcomePager({ list, size, onLayout, onContentSizeChange, onScroll }: Pages) {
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
          onContentSizeChange={onContentSizeChange}
          onScroll={({ nativeEvent }) => onScroll(nativeEvent.contentOffset.x)}
          {...leftToRight}
        >
          {ordered.map((slide) => (
            <WelcomeSlide key={slide.key} slide={slide} {...size} />
          ))}
        </ScrollView>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
