import { useState, type Ref } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import { useI18n } from '@/core/i18n/I18nProvider';

import { slides, type Slide } from './slides';
import { WelcomeSlide } from './WelcomeSlide';

export interface WelcomePagerProps {
  ref: Ref<FlatList<Slide>>;
  index: number;
  /** After a swipe. */
  onChange: (index: number) => void;
}

export function WelcomePager({ ref, index, onChange }: WelcomePagerProps) {
  const { rtl } = useI18n();
  const [size, setSize] = useState({ width: 0, height: 0 });
  const { width, height } = size;

  const followSwipe = (offset: number) => {
    if (!width) return;
    const next = Math.round(Math.abs(offset) / width);
    if (next !== index && next >= 0 && next < slides.length) onChange(next);
  };

  return (
    <View style={styles.fill} onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)}>
      {width > 0 && (
        <FlatList
          ref={ref}
          data={slides}
          horizontal
          pagingEnabled
          inverted={rtl}
          showsHorizontalScrollIndicator={false}
          scrollEventThrottle={32}
          onScroll={({ nativeEvent }) => followSwipe(nativeEvent.contentOffset.x)}
          getItemLayout={(_, page) => ({ length: width, offset: page * width, index: page })}
          keyExtractor={({ key }) => key}
          renderItem={({ item }) => <WelcomeSlide slide={item} width={width} height={height} />}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
