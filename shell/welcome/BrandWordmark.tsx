import { View } from 'react-native';
import Svg, { Circle, G, Path } from 'react-native-svg';

import { useTheme } from '@/shell/theme';

import { LETTER_STROKE, WORDMARK_DOT, WORDMARK_LETTERS } from './brandLetters';

export function BrandWordmark({ width = 160 }: { width?: number }) {
  const { scheme } = useTheme();
  const ink = scheme === 'dark' ? '#FFFFFF' : '#000000';
  return (
    <View aria-hidden>
      <Svg width={width} height={(width * 138) / 283} viewBox="0 0 283 138">
        <G transform="translate(0 38)">
          <Path
            d={WORDMARK_LETTERS}
            fill="none"
            stroke={ink}
            strokeWidth={LETTER_STROKE}
            strokeLinecap="round"
            strokeLinejoin="round"
          />
          <Circle {...WORDMARK_DOT} fill={ink} />
        </G>
      </Svg>
    </View>
  );
}
