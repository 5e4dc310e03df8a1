import { View } from 'react-native';

import type { LocationMode } from '@/market/place/locationMode';
import { radius, spacing } from '@/core/domain/theme';
import type { Category, Service } from '@/core/domain/types';
import { useI18n } from '@/core/i18n/I18nProvider';
import { makeStyles } from '@/shell/theme';
import { CatalogIcon, T } from '@/shell/ui';

import { ServiceRow } from './ServiceRow';

export interface CategoryServicesProps {
  category: Category;
  services: readonly Service[];
  mode: LocationMode;
}

export function CategoryServices({ category, services, mode }: CategoryServicesProps) {
  const { t } = useI18n();
  const styles = useStyles();
  const count = services.length;
  return (
    <View style={styles.section}>
      <View style={styles.head}>
        <View style={styles.circle}>
          <CatalogIcon name={category.icon} size={22} />
        </View>
        <View style={styles.titles}>
          <T variant="heading" role="heading">
            {category.name}
          </T>
          <T variant="small" color="textMuted">
            {count === 1 ? t('grid.countOne') : t('grid.count', { n: count })}
          </T>
        </View>
      </View>
      <View style={styles.list}>
        {services.map((service, index) => (
          <ServiceRow key={service.id} service={service} mode={mode} isFirst={index === 0} />
        ))}
      </View>
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  section: { paddingTop: spacing.xl, gap: spacing.md },
  head: { flexDirection: 'row', alignItems: 'center', gap: spacing.md },
  circle: {
    width: 44,
    height: 44,
    borderRadius: 22,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.accentSoft,
  },
  titles: { flex: 1 },
  list: {
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: colors.border,
    borderRadius: radius.xl,
    backgroundColor: colors.surface,
  },
}));
