import { StyleSheet, View } from 'react-native';

import { minTouchTarget, spacing } from '@/core/domain/theme';
import { T } from '@/shell/ui';

import { AccentSwitch, type AccentSwitchProps } from './AccentSwitch';
import { SwitchLabel } from './SwitchLabel';

export interface SwitchRowProps extends AccentSwitchProps {
  help?: string;
}

/** A switch with its label beside it, and what it does below. */
export function SwitchRow({ help, ...control }: SwitchRowProps) {
  return (
    <View>
      <SwitchLabel>
        <View style={styles.row}>
          {/* The switch says it too. */}
          <T style={styles.label} aria-hidden>
            {control.label}
          </T>
          <AccentSwitch {...control} />
        </View>
      </SwitchLabel>
      {help ? (
        <T variant="small" color="textMuted">
          {help}
        </T>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: minTouchTarget,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.md,
  },
  label: { flex: 1 },
});
