import { memo, useEffect, useRef, useState } from 'react';
import { PixelRatio, ScrollView, View } from 'react-native';

import { spacing } from '@/core/domain/theme';
import { useI18n } from '@/core/i18n/I18nProvider';
import { makeStyles } from '@/shell/theme';
import { Chip } from '@/shell/ui';
import { leftToRight } from '@/shell/ui/leftToRight';

import { timesScrollX } from '../rules';

export interface ChipStripProps {
  /** What is being chosen; read out, not shown. */
  label: string;
  values: readonly string[];
  /** The same function until the language changes. */
  nameOf?: (value: string) => string;
  chosen: string;
  /** Without it, all can be chosen. */
  open?: ReadonlySet<string>;
  /** The same function each time. */
  onChange: (value: string) => void;
  chipWidth?: number;
}

const GAP = spacing.sm;
const LEAD_IN = 100;
const asItIs = (value: string) => value;

/** Many choices in one row, which opens on the chosen one. */
export function ChipStrip({
  label,
  values,
  nameOf = asItIs,
  chosen,
  open,
  onChange,
  chipWidth = 80,
}: ChipStripProps) {
  const styles = useStyles();
  const { rtl } = useI18n();
  const list = useRef<ScrollView>(null);
  const [viewWidth, setViewWidth] = useState(0);
  const [opensOn] = useState(chosen);
  const width = chipWidth * Math.max(1, PixelRatio.getFontScale());

  const index = Math.max(0, values.indexOf(opensOn));
  const contentWidth = values.length * (width + GAP) - GAP + 2 * spacing.lg;
  const x = timesScrollX(index, width + GAP, LEAD_IN, rtl, contentWidth, viewWidth);
  useEffect(() => {
    if (viewWidth > 0) list.current?.scrollTo({ x, animated: false });
  }, [x, viewWidth]);

  return (
    <ScrollView
      ref={list}
      horizontal
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      onLayout={({ nativeEvent }) => setViewWidth(nativeEvent.layout.width)}
      {...leftToRight.props}
      style={styles.strip}
    >
      <View role="radiogroup" aria-label={label} style={[styles.chips, rtl && styles.fromRight]}>
        {values.map((value) => (
          <StripChip
            key={value}
            value={value}
            name={nameOf(value)}
            width={width}
            selected={value === chosen}
            disabled={open ? !open.has(value) : false}
            onChange={onChange}
          />
        ))}
      </View>
    </ScrollView>
  );
}

interface StripChipProps extends Pick<ChipStripProps, 'onChange'> {
  value: string;
  name: string;
  width: number;
  selected: boolean;
  disabled: boolean;
}

/** A choice draws two of them again, not all. */
const StripChip = memo(function StripChip({
  value,
  name,
  width,
  selected,
  disabled,
  onChange,
}: StripChipProps) {
  return (
    <View style={{ width }}>
      <Chip
        radio
        label={name}
        selected={selected}
        disabled={disabled}
        onPress={() => onChange(value)}
      />
    </View>
  );
});

const useStyles = makeStyles(() => ({
  // To the edges of the sheet, and high enough for the mark on the chosen chip.
  strip: {
    flexGrow: 0,
    marginHorizontal: -spacing.lg,
    marginVertical: -spacing.sm,
    ...leftToRight.style,
  },
  chips: {
    flexDirection: 'row',
    gap: GAP,
    paddingHorizontal: spacing.lg,
    paddingVertical: spacing.sm,
  },
  fromRight: { flexDirection: 'row-reverse' },
}));
