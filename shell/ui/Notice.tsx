import { StyleSheet, View } from 'react-native';

import type { Tone } from '@/core/domain/types';
import { useTheme } from '@/shell/theme';

import { Glyph, type IconName } from './Glyph';
import { useSayAloud } from './Spoken';
import { T } from './T';

export interface NoticeProps {
  text: string;
  tone?: Tone;
  icon?: IconName;
  /** Read out at once; by default only what went wrong is. */
  announce?: boolean;
}

export function Notice({
  text,
  tone = 'info',
  icon = 'information-circle-outline',
  announce = tone === 'danger',
}: NoticeProps) {
  const { tones } = useTheme();
  const { fg, bg } = tones[tone];

  useSayAloud(announce && text, tone === 'danger');

  return (
    <View
      accessible={announce}
      role={announce ? 'alert' : undefined}
      style={[styles.notice, { backgroundColor: bg }]}
    >
      <Glyph name={icon} size={18} color={fg} style={styles.icon} />
      <T variant="small" style={[styles.text, { color: fg }]}>
        {text}
      </T>
    </View>
  );
}

const styles = StyleSheet.create({
  notice: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: 9,
    padding: 14,
    borderRadius: 16,
  },
  icon: { marginTop: 1 },
  text: { flex: 1 },
});
