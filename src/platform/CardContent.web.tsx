import type { ViewProps } from 'react-native';
import { StyleSheet, View } from 'react-native';

/**
 * Takes the place of the stack's own (see `scripts/unusedParts.js`). That one lets a card grow with its content, so that
 * the whole page scrolls, and for this has the browser style the whole page anew at each move. Our screens scroll inside
 * themselves, as on phones.
 */
export const CardContent = ({ style, children }: ViewProps) => (
  <View style={[styles.card, style]}>{children}</View>
);

const styles = StyleSheet.create({ card: { flex: 1, overflow: 'hidden', pointerEvents: 'box-none' } });
