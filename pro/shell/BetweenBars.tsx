import { useMemo, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context';

import type { ProSpaceState } from './useProSpace';

export interface BetweenBarsProps {
  space: ProSpaceState;
  children: ReactNode;
}

/** The space's bars keep clear of the phone's own; the screen between them needn't. */
export function BetweenBars({ space, children }: BetweenBarsProps) {
  const { isBare, showsTabs, front, pages } = space;
  const { top, bottom } = useSafeAreaInsets();
  const inner = useMemo(
    () => ({ left: 0, right: 0, top: isBare ? top : 0, bottom: showsTabs ? 0 : bottom }),
    [isBare, showsTabs, top, bottom],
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
