import type { PropsWithChildren } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';

import { Colors, DEFAULT_HORIZONTAL_SEPARATION } from '@/components/tokens';

type FooterProps = PropsWithChildren<{ style?: StyleProp<ViewStyle> }>;

/** Holds a screen's main buttons. Keeping clear of the screen's lower edge is up to the caller. */
export const Footer = ({ style, children }: FooterProps) => (
  <View style={[styles.footer, style]}>{children}</View>
);

const styles = StyleSheet.create({
  footer: {
    alignSelf: 'stretch',
    backgroundColor: Colors.uiColor1,
    paddingTop: 16,
    paddingHorizontal: DEFAULT_HORIZONTAL_SEPARATION,
  },
});
