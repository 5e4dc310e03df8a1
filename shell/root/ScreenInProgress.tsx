import { StyleSheet, Text, View } from 'react-native';

/** Stands in for a screen that is still being built, so that every path leads somewhere. */
export function ScreenInProgress({ name }: { name: string }) {
  return (
    <View style={styles.page}>
      <Text role="heading" style={styles.title}>
        {name}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 24 },
  title: { fontSize: 21, fontWeight: '800' },
});
