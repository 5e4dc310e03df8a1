import { View } from 'react-native';

import type { Category } from '@/core/domain/types';

import { CategoryServices, type CategoryServicesProps } from './CategoryServices';
import { useGradually } from './useGradually';

export interface CategorySectionsProps extends Pick<CategoryServicesProps, 'mode'> {
  categories: readonly Category[];
  groups: ReadonlyMap<string, CategoryServicesProps['services']>;
  /** Where on the page a category begins. */
  onTop: (id: string, top: number) => void;
}

export const CategorySections = ({
  categories,
  groups,
  onTop,
  ...section
}: CategorySectionsProps) =>
  useGradually(categories).map((category) => (
    <View
      key={category.id}
      onLayout={({ nativeEvent }) => onTop(category.id, nativeEvent.layout.y)}
    >
      <CategoryServices category={category} services={groups.get(category.id) ?? []} {...section} />
    </View>
  ));
