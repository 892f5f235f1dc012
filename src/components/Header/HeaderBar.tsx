/*
 * Lays out three optional slots in a row on the bar's background colour, with the caller's style
 * applied last.
 */
import type { ReactNode } from 'react';
import { memo } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';

import { Colors, containerStyles } from '@/components/tokens';

interface HeaderBarProps {
  leftComponent?: ReactNode;
  middleComponent?: ReactNode;
  rightComponent?: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
}

/**
 * A slot left undefined gets an empty View, which keeps its place in the row. The defaults don't
 * apply to null, which removes the slot.
 */
export const HeaderBar = memo(function HeaderBar({
  leftComponent = <View />,
  middleComponent = <View />,
  rightComponent = <View />,
  containerStyle,
}: HeaderBarProps) {
  return (
    <View style={[styles.bar, containerStyle]}>
      {leftComponent}
      {middleComponent}
      {rightComponent}
    </View>
  );
});

const styles = StyleSheet.create({
  bar: { ...containerStyles.centerSpacedRowContainer, backgroundColor: Colors.uiColor1 },
});
