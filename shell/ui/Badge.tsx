import { Text, View } from 'react-native';

import { radius } from '@/core/domain/theme';
import type { Tone } from '@/core/domain/types';
import { useI18n } from '@/core/i18n/I18nProvider';
import { fontStyle, makeStyles, useTheme } from '@/shell/theme';

import { Glyph, type IconName } from './Glyph';

export interface BadgeProps {
  label: string;
  tone?: Tone;
  icon?: IconName;
}

export function Badge({ label, tone = 'neutral', icon }: BadgeProps) {
  const styles = useStyles();
  const { tones } = useTheme();
  const { locale } = useI18n();
  const { fg, bg } = tones[tone];
  return (
    <View style={styles.place}>
      <View style={[styles.badge, { backgroundColor: bg }, tone === 'premium' && styles.premium]}>
        {icon && <Glyph name={icon} size={13} color={fg} />}
        <Text
          maxFontSizeMultiplier={1.6}
          style={[fontStyle('caption', locale === 'ar'), styles.label, { color: fg }]}
        >
          {label}
        </Text>
      </View>
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  // At the start of a column, and in a row where its neighbours are.
  place: { flexDirection: 'row', alignItems: 'flex-start', maxWidth: '100%' },
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    maxWidth: '100%',
    gap: 5,
    paddingHorizontal: 10,
    paddingVertical: 5,
    borderRadius: radius.pill,
  },
  premium: { borderWidth: 1, borderColor: colors.premiumBorder },
  label: { flexShrink: 1 },
}));
