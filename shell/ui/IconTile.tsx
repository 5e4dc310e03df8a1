import { View } from 'react-native';

import { makeStyles } from '@/shell/theme';

import { CatalogIcon } from './CatalogIcon';
import type { IconName } from './Glyph';
import { Icon } from './Icon';

export type IconTileProps =
  { name: IconName; catalog?: false } | { name: string | null | undefined; catalog: true };

export function IconTile(props: IconTileProps) {
  const styles = useStyles();
  return (
    <View style={styles.tile}>
      {props.catalog ? (
        <CatalogIcon name={props.name} size={21} />
      ) : (
        <Icon name={props.name} size={21} color="accent" />
      )}
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  tile: {
    width: 46,
    height: 46,
    borderRadius: 15,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.accentSoft,
  },
}));
