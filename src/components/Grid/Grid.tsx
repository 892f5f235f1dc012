import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

type Cell = { column: number; row: number };

type GridProps = {
  columns: number;
  rows: number;
  cellHeight: number;
  renderGridCell: (cell: Cell) => ReactNode;
  gap?: Cell;
};

const NO_GAP = { column: 0, row: 0 };
const indexes = (count: number) => Array.from({ length: count }, (_, index) => index);

export function Grid({ columns, rows, cellHeight, renderGridCell, gap = NO_GAP }: GridProps) {
  const height = cellHeight * rows + gap.row * Math.max(rows - 1, 0);
  return (
    <View style={{ height, rowGap: gap.row }}>
      {indexes(rows).map((row) => (
        <View key={row} style={[styles.row, { columnGap: gap.column }]}>
          {indexes(columns).map((column) => (
            <View key={column} style={[styles.cell, { height: cellHeight }]}>
              {renderGridCell({ column, row })}
            </View>
          ))}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  cell: { flex: 1 },
});
