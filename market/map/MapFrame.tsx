import { useState, type ReactNode } from 'react';
import { Platform, View, type ViewProps } from 'react-native';

import { radius } from '@/core/domain/theme';
import { makeStyles } from '@/shell/theme';

export const MAP_HEIGHT = 260;

export interface MapFrameProps extends Omit<ViewProps, 'children' | 'style' | 'onLayout'> {
  /** Given the map's width, which is 0 before the first layout. */
  children: (width: number) => ReactNode;
}

/** A map is not mirrored: west stays on the left in Arabic too. Place its parts by left and right. */
export function MapFrame({ children, ...rest }: MapFrameProps) {
  const styles = useStyles();
  const [width, setWidth] = useState(0);
  return (
    <View
      {...rest}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      style={styles.frame}
    >
      {children(width)}
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  frame: {
    // In a browser left is always left, and react-native-web refuses this style.
    ...(Platform.OS !== 'web' && { direction: 'ltr' }),
    height: MAP_HEIGHT,
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: colors.border,
    borderRadius: radius.xl,
    backgroundColor: colors.surfaceMuted,
  },
}));
