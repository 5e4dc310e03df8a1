import type { ReactNode } from 'react';
import { View } from 'react-native';

import { ServiceArt } from '@/client/discovery/catalogue/ServiceArt';
import { api } from '@/core/api/backend';
import { formatMoney } from '@/core/i18n/formatting';
import { useI18n } from '@/core/i18n/I18nProvider';
import { makeStyles } from '@/shell/theme';
import { Badge, Card, Icon, T } from '@/shell/ui';

export interface ListingCardProps {
  name: string;
  /** Of the drawing above the name; the photo, where there is one, takes its place. */
  icon: string;
  photo: string | null;
  /** What a screen reader says for the whole card. */
  label: string;
  priceCents: number;
  priceNote?: string;
  badge: string;
  onPress: () => void;
  children: ReactNode;
}

/** What the cards of professionals and of salons have in common. */
export function ListingCard({
  name,
  icon,
  photo,
  label,
  priceCents,
  priceNote,
  badge,
  onPress,
  children,
}: ListingCardProps) {
  const { t, locale, rtl } = useI18n();
  const styles = useStyles();
  return (
    <Card accessibilityLabel={label} onPress={onPress} style={styles.card}>
      <ServiceArt name={name} icon={icon} photo={photo} />
      <View style={styles.body}>
        <View style={styles.title}>
          <T variant="heading" style={styles.name}>
            {name}
          </T>
          <View style={rtl ? styles.upAndLeft : styles.upAndRight}>
            <Icon name="arrow-forward" size={18} />
          </View>
        </View>
        {children}
        <View style={styles.rule} />
        <View style={styles.bottom}>
          <View>
            <View style={styles.price}>
              <T variant="small" color="textMuted">
                {t('v4.from')}
              </T>
              <T variant="display" style={styles.amount}>
                {formatMoney(priceCents, locale)}
              </T>
            </View>
            {priceNote && (
              <T variant="caption" color="textMuted">
                {priceNote}
              </T>
            )}
          </View>
          <Badge tone="success" label={api.isDemo ? `${badge} · ${t('v4.demo')}` : badge} />
        </View>
      </View>
    </Card>
  );
}

const useStyles = makeStyles(() => ({
  card: { padding: 0, gap: 0, overflow: 'hidden', borderRadius: 22 },
  body: { padding: 16, gap: 6 },
  title: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { flex: 1 },
  upAndRight: { transform: [{ rotate: '-45deg' }] },
  upAndLeft: { transform: [{ rotate: '-135deg' }] },
  rule: { height: 1, marginVertical: 8, backgroundColor: 'rgba(128,112,126,0.22)' },
  bottom: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
  },
  price: { flexDirection: 'row', alignItems: 'baseline', gap: 6 },
  amount: { fontSize: 25, lineHeight: 30, letterSpacing: -0.7 },
}));
