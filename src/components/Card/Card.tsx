import type { PropsWithChildren } from 'react';
import type { ColorValue, StyleProp, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';

import { borderRadius, cardShadow, Colors, spacing } from '@/components/tokens';

type CardProps = PropsWithChildren<{
  style?: StyleProp<ViewStyle>;
  backgroundColor?: ColorValue;
  borderColor?: ColorValue;
  noShadow?: boolean;
  testID?: string;
}>;

/** The white, shadowed surface of most screens. */
export const Card = ({
  style,
  backgroundColor = Colors.uiColor1,
  borderColor,
  noShadow = false,
  testID,
  children,
}: CardProps) => (
  <View
    testID={testID}
    style={[
      cardStyles.container,
      { backgroundColor },
      borderColor && { borderColor, borderWidth: 1 },
      noShadow && styles.noShadow,
      style,
    ]}
  >
    {children}
  </View>
);

type FramedCardProps = Omit<CardProps, 'style'> & { propStyles?: StyleProp<ViewStyle> };

/** A denser card that always has a border, so that colouring it doesn't change its size. */
export const FramedCard = ({ borderColor = 'transparent', propStyles, ...rest }: FramedCardProps) => (
  <Card borderColor={borderColor} style={[styles.framed, propStyles]} {...rest} />
);

export const cardStyles = StyleSheet.create({
  container: {
    ...cardShadow,
    width: '100%',
    backgroundColor: Colors.uiColor1,
    borderRadius: borderRadius.md,
    padding: spacing['2xl'],
  },
});

const styles = StyleSheet.create({
  framed: { borderRadius: 8, padding: spacing.lg },
  noShadow: { boxShadow: 'none' },
});
