import { useMemo, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context';

import type { ProSpaceState } from './useProSpace';

export interface BetweenBarsProps {
  space: ProSpaceState;
  children: ReactNode;
}

/** The space's bars keep clear of the phone's own above and below; the screen between them needn't. */
export function BetweenBars({ space, children }: BetweenBarsProps) {
  const { isBare, showsTabs, front, pages } = space;
  const insets = useSafeAreaInsets();
  const { top, bottom } = insets;
  const inner = useMemo(
    () => ({ ...insets, top: isBare ? insets.top : 0, bottom: showsTabs ? 0 : insets.bottom }),
    [isBare, showsTabs, insets],
  );
  const isPage = front === 'page';
  const keepsClear = isBare && !(isPage && pages.isEdgeToEdge);
  return (
    <SafeAreaInsetsContext value={inner}>
      <View
        style={[
          styles.content,
          keepsClear && { paddingTop: top },
          keepsClear && isPage && { paddingBottom: bottom },
        ]}
      >
        {children}
      </View>
    </SafeAreaInsetsContext>
  );
}

const styles = StyleSheet.create({ content: { flex: 1 } });
