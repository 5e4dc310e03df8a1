import { useMemo, type ReactNode } from 'react';
import { View } from 'react-native';
import { SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context';

import { makeStyles } from '@/shell/theme';
import { DemoBanner } from '@/shell/ui/DemoBanner';

/** Says on every screen that the data are invented. */
export function DemoFrame({ children }: { children: ReactNode }) {
  const styles = useStyles();
  const insets = useSafeAreaInsets();
  // The banner already keeps clear of the phone's own bar.
  const belowBanner = useMemo(() => ({ ...insets, top: 0 }), [insets]);
  return (
    <View style={styles.page}>
      <DemoBanner />
      <SafeAreaInsetsContext value={belowBanner}>
        <View style={styles.screens}>{children}</View>
      </SafeAreaInsetsContext>
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  page: { flex: 1, backgroundColor: colors.background },
  screens: { flex: 1 },
}));
