import { Linking, Text } from 'react-native';

import { makeStyles } from '@/shell/theme';

const LICENCE = 'https://www.openstreetmap.org/copyright';

/** The map's makers ask for their name and a way to their licence, whoever serves the tiles. */
export function MapCredit() {
  const styles = useStyles();
  return (
    <Text
      role="link"
      maxFontSizeMultiplier={1.3}
      onPress={() => void Linking.openURL(LICENCE).catch(() => {})}
      style={styles.credit}
    >
      © OpenStreetMap
    </Text>
  );
}

const useStyles = makeStyles((colors) => ({
  credit: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    paddingHorizontal: 6,
    paddingVertical: 2,
    fontSize: 10,
    color: colors.text,
    backgroundColor: colors.surface,
  },
}));
