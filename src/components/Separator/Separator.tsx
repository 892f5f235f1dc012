import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/Text';
import { Colors } from '@/components/tokens';
import { IS_ANDROID } from '@/text/constants';

type SeparatorProps = {
  text?: string;
  isDashed?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  /** Of the rules on both sides of the text. */
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

export function Separator({ text, isDashed = false, containerStyle, style, textStyle }: SeparatorProps) {
  const rule = <View style={[styles.rule, isDashed && styles.dashed, style]} />;
  return (
    <View style={[styles.container, containerStyle]}>
      {rule}
      {!!text && <Text style={[styles.text, textStyle]}>{text}</Text>}
      {rule}
    </View>
  );
}

const styles = StyleSheet.create({
  container: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  rule: { flexGrow: 1, borderTopWidth: 1, borderColor: Colors.uiColor5 },
  // iOS draws no dashed line on a single side.
  dashed: { borderStyle: IS_ANDROID ? 'dashed' : 'solid' },
  text: { paddingHorizontal: 16, color: Colors.textColor3 },
});
