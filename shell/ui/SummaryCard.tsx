import { View } from 'react-native';

import { elevation } from '@/core/domain/theme';
import { makeStyles, roomForWords } from '@/shell/theme';

import { IconTile, type IconTileProps } from './IconTile';
import { T } from './T';

export type SummaryCardProps = {
  title: string;
  subtitle?: string;
  /** Already formatted. */
  price?: string;
} & (
  | { icon: Extract<IconTileProps, { catalog?: false }>['name']; catalog?: false }
  | { icon: string | null | undefined; catalog: true }
);

export function SummaryCard(props: SummaryCardProps) {
  const styles = useStyles();
  const { title, subtitle, price } = props;
  return (
    <View style={styles.card}>
      {props.catalog ? <IconTile catalog name={props.icon} /> : <IconTile name={props.icon} />}
      <View style={[styles.texts, roomForWords()]}>
        <T variant="bodyStrong">{title}</T>
        {subtitle ? (
          <T variant="small" color="textMuted">
            {subtitle}
          </T>
        ) : null}
      </View>
      {price ? (
        <T variant="bodyStrong" style={styles.price}>
          {price}
        </T>
      ) : null}
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  card: {
    flexDirection: 'row',
    // With large letters the price goes below the words, rather than break them.
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: 12,
    padding: 15,
    borderWidth: 1,
    borderColor: colors.border,
    borderRadius: 20,
    backgroundColor: colors.surface,
    ...elevation.card,
  },
  texts: { flex: 1 },
  price: { flexShrink: 0, maxWidth: '40%', marginStart: 'auto' },
}));
