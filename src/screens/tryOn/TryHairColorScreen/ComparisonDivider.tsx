import { StyleSheet, View } from 'react-native';

import { Colors } from '@/components/tokens';

const thicknessToWidthMap = { hairline: 1, default: 5 };

/** A line down the middle of its parent. */
export const ComparisonDivider = ({ thickness }: { thickness: keyof typeof thicknessToWidthMap }) => (
  <View testID="comparison-divider" style={styles.area}>
    <View style={[styles.line, { width: thicknessToWidthMap[thickness] }]} />
  </View>
);

const styles = StyleSheet.create({
  area: { ...StyleSheet.absoluteFill, alignItems: 'center', pointerEvents: 'none' },
  line: { flex: 1, backgroundColor: Colors.uiColor1 },
});
