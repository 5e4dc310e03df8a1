import { Children, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { spacing } from '@/core/domain/theme';
import { useLayout } from '@/shell/theme';

export interface GridProps {
  children?: ReactNode;
  columns?: number;
  wide?: boolean;
  gap?: number;
}

export function useGridColumns({ columns, wide = false, gap = spacing.md }: GridProps) {
  const { cardColumns } = useLayout();
  return { columns: columns ?? (wide ? cardColumns : Math.min(cardColumns, 2)), gap };
}

export function Grid({ children, ...props }: GridProps) {
  const { columns: count, gap } = useGridColumns(props);
  if (count <= 1) return <View style={{ gap }}>{children}</View>;
  return (
    <View style={[styles.row, { marginHorizontal: -gap / 2 }]}>
      {Children.map(children, (child) =>
        // What a condition left out takes no cell.
        child === null || child === undefined || typeof child === 'boolean' ? null : (
          <View style={{ width: `${100 / count}%`, paddingHorizontal: gap / 2, marginBottom: gap }}>
            {child}
          </View>
        ),
      )}
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', flexWrap: 'wrap' } });
