import type { ReactNode } from 'react';
import { View } from 'react-native';

import type { BookingMessage } from '@/core/api/records';
import { makeStyles } from '@/shell/theme';
import { Press, T } from '@/shell/ui';

import { useReportPress } from './useReportPress';

export interface MediaTileProps {
  message: BookingMessage;
  own: boolean;
  meta: string;
  label: string;
  /** Missing while there is nothing to open. */
  onPress?: () => void;
  children: ReactNode;
}

/** A photo or a video among the messages. */
export function MediaTile({ message, own, meta, label, onPress, children }: MediaTileProps) {
  const styles = useStyles();
  const reportPress = useReportPress(message);
  return (
    <View style={[styles.place, own ? styles.own : styles.peer]}>
      <Press
        {...reportPress}
        role="button"
        aria-label={label}
        aria-disabled={!onPress}
        onPress={() => onPress?.()}
        style={styles.tile}
      >
        {children}
      </Press>
      {meta !== '' && (
        <T variant="caption" color="textMuted" style={styles.meta}>
          {meta}
        </T>
      )}
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  place: { width: 220, maxWidth: '72%', gap: 3 },
  own: { alignSelf: 'flex-end', alignItems: 'flex-end' },
  peer: { alignSelf: 'flex-start', alignItems: 'flex-start' },
  tile: {
    width: '100%',
    height: 165,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: 18,
    backgroundColor: colors.surfaceMuted,
  },
  meta: { fontSize: 12, lineHeight: 16 },
}));
