import { StyleSheet, View } from 'react-native';

import { spacing } from '@/core/domain/theme';
import type { Category } from '@/core/domain/types';
import { useI18n } from '@/core/i18n/I18nProvider';
import { isTextKey } from '@/core/i18n/translate';
import { useLayout } from '@/shell/theme';
import { CatalogIcon, Icon } from '@/shell/ui';

import { CategoryTile } from './CategoryTile';

export type GridCategory = Pick<Category, 'id' | 'slug' | 'name' | 'icon'>;

export interface CategoryGridProps<Shown extends GridCategory> {
  categories: readonly Shown[];
  onPick: (category: Shown) => void;
  selectedId?: string | null;
  /** Both are needed for a last tile that leads to all services. */
  allLabel?: string;
  onAll?: () => void;
  /** The number of services, by category id. */
  counts?: Readonly<Record<string, number>>;
}

export function CategoryGrid<Shown extends GridCategory>({
  categories,
  onPick,
  selectedId,
  allLabel,
  onAll,
  counts,
}: CategoryGridProps<Shown>) {
  const { t } = useI18n();
  const { tileColumns } = useLayout();
  return (
    <View role="list" style={styles.grid}>
      {categories.map((category, index) => {
        const { id, slug, name, icon } = category;
        const shortKey = `grid.short.${slug}`;
        const count = counts?.[id];
        const selected = id === selectedId;
        return (
          <CategoryTile
            key={id}
            index={index}
            columns={tileColumns}
            label={isTextKey(shortKey) ? t(shortKey) : name}
            fullLabel={name}
            hint={count === undefined ? undefined : t('grid.count', { n: count })}
            icon={
              <CatalogIcon name={icon} size={28} color={selected ? 'textOnAccent' : 'accent'} />
            }
            selected={selected}
            onPress={() => onPick(category)}
          />
        );
      })}
      {allLabel !== undefined && onAll && (
        <CategoryTile
          index={categories.length}
          columns={tileColumns}
          label={allLabel}
          icon={<Icon name="grid-outline" size={26} color="textOnAccent" />}
          strong
          onPress={onAll}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', marginHorizontal: -4, rowGap: spacing.sm },
});
