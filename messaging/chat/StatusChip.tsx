import { View } from 'react-native';

import { radius } from '@/core/domain/theme';
import type { BookingStatus } from '@/core/domain/types';
import { makeStyles } from '@/shell/theme';
import { T } from '@/shell/ui';

export interface StatusChipProps {
  status: BookingStatus;
  label: string;
}

export function StatusChip({ status, label }: StatusChipProps) {
  const styles = useStyles();
  const look =
    status === 'pending' || status === 'accepted' || status === 'rejected' ? status : 'other';
  const colors = {
    pending: 'accent',
    accepted: 'textOnButton',
    rejected: 'danger',
    other: status === 'in_progress' ? 'text' : 'textMuted',
  } as const;
  return (
    <View style={[styles.chip, styles[look]]}>
      <T variant="caption" color={colors[look]} maxFontSizeMultiplier={1.6}>
        {label}
      </T>
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  chip: {
    paddingHorizontal: 10,
    paddingVertical: 3,
    borderWidth: 1,
    borderColor: 'transparent',
    borderRadius: radius.pill,
  },
  pending: { borderColor: colors.accent, backgroundColor: colors.accentSoft },
  accepted: { backgroundColor: colors.button },
  rejected: { backgroundColor: colors.dangerSoft },
  other: { backgroundColor: colors.surfaceMuted },
}));
