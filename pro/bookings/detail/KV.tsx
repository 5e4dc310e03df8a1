import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { T } from '@/shell/ui';

export interface KVProps {
  label: string;
  value?: string;
  muted?: boolean;
  strong?: boolean;
  /** Below the value. */
  children?: ReactNode;
}

/** A fact under its name. */
export const KV = ({ label, value, muted = false, strong = false, children }: KVProps) => (
  <View style={styles.fact}>
    <T variant="small" color="textMuted">
      {label}
    </T>
    {value ? (
      <T variant={strong ? 'bodyStrong' : 'body'} color={muted ? 'textMuted' : 'text'}>
        {value}
      </T>
    ) : null}
    {children}
  </View>
);

const styles = StyleSheet.create({ fact: { gap: 2 } });
