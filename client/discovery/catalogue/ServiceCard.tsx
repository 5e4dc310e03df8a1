import { useRouter } from 'expo-router';
import { View } from 'react-native';

import type { LocationMode } from '@/market/place/locationMode';
import type { OfferSummary } from '@/core/api/records';
import { maskContacts } from '@/core/domain/contacts/maskContacts';
import type { Service } from '@/core/domain/types';
import { useI18n } from '@/core/i18n/I18nProvider';
import { makeStyles } from '@/shell/theme';
import { Badge, Card, Icon, T } from '@/shell/ui';

import { durationText } from '@/market/catalogue/durationText';
import { FactLine } from './FactLine';
import { PriceLines } from './PriceLines';
import { ServiceArt } from './ServiceArt';
import { TravelLine } from './TravelLine';

export interface ServiceCardProps {
  service: Service;
  summary?: OfferSummary | null;
  compact?: boolean;
  zoneSelected?: boolean;
  mode?: LocationMode;
  /** The icon of a drawn header; without it there is none. */
  art?: string;
}

export function ServiceCard({
  service,
  summary,
  compact = false,
  zoneSelected = false,
  mode,
  art,
}: ServiceCardProps) {
  const { t, locale, rtl } = useI18n();
  const styles = useStyles();
  const router = useRouter();
  const salon = mode === 'salon';

  const openService = () =>
    router.push({
      pathname: '/service/[id]',
      params: { id: service.id, ...(salon && { mode }) },
    });

  return (
    <Card
      accessibilityLabel={service.name}
      onPress={openService}
      style={[styles.card, compact && styles.compact]}
    >
      {art && <ServiceArt name={service.name} icon={art} />}
      <View style={styles.body}>
        <View style={styles.title}>
          <T variant="bodyStrong" style={styles.fill}>
            {service.name}
          </T>
          <View style={rtl ? styles.upAndLeft : styles.upAndRight}>
            <Icon name="arrow-forward" size={18} />
          </View>
        </View>
        <T variant="small" color="textMuted" numberOfLines={2}>
          {maskContacts(service.short_description)}
        </T>
        <FactLine icon="time-outline" text={durationText(service, t, locale)} />
        <View style={styles.rule} />
        <View style={styles.bottom}>
          <PriceLines
            service={service}
            summary={summary}
            zoneSelected={zoneSelected}
            salon={salon}
          />
          {summary && <Badge tone="success" label={t('v4.bookWithKavo')} />}
        </View>
        {summary && !salon && <TravelLine service={service} />}
      </View>
    </Card>
  );
}

const useStyles = makeStyles((colors) => ({
  card: { padding: 0, gap: 0, overflow: 'hidden', borderRadius: 22 },
  compact: { width: 280 },
  body: { padding: 16, gap: 6 },
  title: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  fill: { flex: 1 },
  upAndRight: { transform: [{ rotate: '-45deg' }] },
  upAndLeft: { transform: [{ rotate: '-135deg' }] },
  rule: { height: 1, marginVertical: 8, backgroundColor: colors.border },
  bottom: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
  },
}));
