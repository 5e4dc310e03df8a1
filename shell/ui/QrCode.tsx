import { useMemo, type Ref } from 'react';
import { Platform } from 'react-native';
import Svg, { Path, Rect } from 'react-native-svg';
import { encode } from 'uqr';

export interface QrCodeProps {
  /** Not empty. */
  value: string;
  size: number;
  /** What the code is for; read out, not shown. */
  label: string;
  /** For making a bitmap of it. */
  svgRef?: Ref<Svg>;
}

const MARGIN = 2;

/** Black on white in the dark theme too, or cameras could not read it. */
export function QrCode({ value, size, label, svgRef }: QrCodeProps) {
  const { path, side } = useMemo(() => drawModules(value), [value]);
  return (
    <Svg ref={svgRef} {...named(label)} width={size} height={size} viewBox={`0 0 ${side} ${side}`}>
      <Rect width={side} height={side} fill="#FFFFFF" />
      <Path d={path} fill="#000000" />
    </Svg>
  );
}

/** The drawing library hands its properties to a browser as they are, which knows only its own. */
const named = (label: string): object =>
  Platform.OS === 'web'
    ? { role: 'img', 'aria-label': label }
    : { accessible: true, accessibilityRole: 'image', accessibilityLabel: label };

function drawModules(value: string) {
  const { data, size } = encode(value, { ecc: 'M', border: 0 });
  const path = data
    .flatMap((row, y) => row.map((dark, x) => (dark ? `M${x + MARGIN} ${y + MARGIN}h1v1h-1z` : '')))
    .join('');
  return { path, side: size + 2 * MARGIN };
}
