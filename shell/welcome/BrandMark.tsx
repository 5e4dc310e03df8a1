import { View } from 'react-native';
import Svg, { Path, Rect } from 'react-native-svg';

import { useTheme } from '@/shell/theme';

import { LETTER_STROKE, MARK_LETTER } from './brandLetters';

export function BrandMark({ size = 96 }: { size?: number }) {
  const { scheme } = useTheme();
  const [tile, letter] = scheme === 'dark' ? ['#FFFFFF', '#000000'] : ['#000000', '#FFFFFF'];
  return (
    <View aria-hidden>
      <Svg width={size} height={size} viewBox="0 0 1024 1024">
        <Rect width={1024} height={1024} rx={230} fill={tile} />
        <Path
          d={MARK_LETTER}
          transform="translate(413.6 243.69) scale(5.4479)"
          fill="none"
          stroke={letter}
          strokeWidth={LETTER_STROKE}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      </Svg>
    </View>
  );
}
