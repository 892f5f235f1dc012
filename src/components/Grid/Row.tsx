import type { PropsWithChildren } from 'react';
import type { FlexStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';

type RowProps = PropsWithChildren<{
  gap?: number;
  mainAxisAligment?: FlexStyle['justifyContent'];
  crossAxisAlignment?: FlexStyle['alignItems'];
  flex?: number;
  height?: number;
  fullWidth?: boolean;
}>;

export function Row({
  gap,
  mainAxisAligment,
  crossAxisAlignment,
  flex,
  height,
  fullWidth = false,
  children,
}: RowProps) {
  const layout = {
    columnGap: gap,
    justifyContent: mainAxisAligment,
    alignItems: crossAxisAlignment,
    flex: flex || undefined,
    height,
  };
  return <View style={[styles.row, fullWidth && styles.fullWidth, layout]}>{children}</View>;
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexShrink: 1 },
  fullWidth: { width: '100%' },
});
