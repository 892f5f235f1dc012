import type { PropsWithChildren } from 'react';
import type { ColorValue } from 'react-native';
import { StyleSheet } from 'react-native';

import { TouchableOpacity } from '@/components/TouchableOpacity';
import { Colors, containerStyles } from '@/components/tokens';

export const FAB_DEFAULT_SIZE = 70;

type FloatingActionButtonProps = PropsWithChildren<{
  onTap: () => void;
  backgroundColor?: ColorValue;
  testID?: string;
  accessibilityLabel?: string;
  accessibilityHint?: string;
}>;

/** A round button over the lower right corner of a screen. */
export function FloatingActionButton({
  onTap,
  backgroundColor = Colors.brandColor3,
  ...rest
}: FloatingActionButtonProps) {
  return (
    <TouchableOpacity role="button" onPress={onTap} style={[styles.circle, { backgroundColor }]} {...rest} />
  );
}

const styles = StyleSheet.create({
  circle: {
    ...containerStyles.centerContainer,
    position: 'absolute',
    right: 12,
    bottom: 12,
    width: FAB_DEFAULT_SIZE,
    height: FAB_DEFAULT_SIZE,
    borderRadius: FAB_DEFAULT_SIZE / 2,
  },
});
