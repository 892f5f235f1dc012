import type { PropsWithChildren } from 'react';
import type { FlexStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';

type ColumnProps = PropsWithChildren<{
  gap?: number;
  mainAxisAligment?: FlexStyle['justifyContent'];
  crossAxisAlignment?: FlexStyle['alignItems'];
  /** A column fills its parent; 0 makes it as high as its content. */
  flex?: number;
  grow?: boolean;
}>;

export function Column({
  gap,
  mainAxisAligment,
  crossAxisAlignment,
  flex = 1,
  grow = false,
  children,
}: ColumnProps) {
  const layout = {
    rowGap: gap,
    justifyContent: mainAxisAligment,
    alignItems: crossAxisAlignment,
    // In a browser a factor of 0 would also shrink the column to nothing.
    flex: flex || undefined,
  };
  return <View style={[styles.column, layout, grow && styles.grow]}>{children}</View>;
}

const styles = StyleSheet.create({
  column: { flexDirection: 'column' },
  grow: { flexGrow: 1 },
});
