import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';

import { CheckIcon, CrossIcon } from '@/assets/icons';
import { Image } from '@/components/Image';
import { Text } from '@/components/Text';
import { Colors } from '@/components/tokens';

type PropertyCheckProps = {
  text: string;
  checked?: boolean;
  trimMargins?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** Says whether something has a property: a tick or a cross before the text. */
export const PropertyCheck = ({ text, checked = false, trimMargins = false, style }: PropertyCheckProps) => (
  <View style={[styles.container, !trimMargins && styles.margin, style]}>
    <Image
      isLocalSvg
      source={checked ? CheckIcon : CrossIcon}
      style={[styles.icon, { tintColor: checked ? Colors.ctaColor2 : Colors.uiColor6 }]}
    />
    <Text style={[styles.text, checked && styles.checkedText]}>{text}</Text>
  </View>
);

const styles = StyleSheet.create({
  container: { flexDirection: 'row', alignItems: 'center' },
  margin: { marginRight: 12 },
  icon: { width: 24, height: 24, marginRight: 4 },
  text: { fontSize: 14, lineHeight: 24, color: Colors.textColor3 },
  checkedText: { color: Colors.ctaColor2 },
});
