import { View } from 'react-native';

import { makeStyles } from '@/shell/theme';

import { T } from './T';

export interface HeroProps {
  eyebrow?: string;
  title: string;
  body?: string;
  center?: boolean;
}

export function Hero({ eyebrow, title, body, center = false }: HeroProps) {
  const styles = useStyles();
  return (
    <View style={styles.hero}>
      {eyebrow ? (
        <T variant="eyebrow" color="accent" center={center}>
          {eyebrow}
        </T>
      ) : null}
      <T variant="display" role="heading" center={center}>
        {title}
      </T>
      {body ? (
        <T variant="small" color="textMuted" center={center}>
          {body}
        </T>
      ) : null}
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  hero: {
    gap: 12,
    paddingTop: 12,
    paddingBottom: 16,
    marginBottom: 24,
    borderBottomWidth: 1,
    borderBottomColor: colors.border,
  },
}));
