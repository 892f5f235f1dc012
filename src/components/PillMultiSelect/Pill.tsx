import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/Text';
import { TouchableOpacity } from '@/components/TouchableOpacity';
import { Colors, FONT_SCALE } from '@/components/tokens';

interface PillProps {
  text: string;
  selected?: boolean;
  onPress: () => void;
}

export const Pill = ({ text, selected = false, onPress }: PillProps) => (
  <TouchableOpacity accessibilityRole="checkbox" aria-checked={selected} onPress={onPress}>
    <View style={[styles.pill, selected && styles.selected]}>
      <Text type="P2" color={selected ? Colors.uiColor1 : Colors.brandColor1}>
        {text}
      </Text>
    </View>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  pill: {
    height: 26 * FONT_SCALE,
    justifyContent: 'center',
    marginVertical: 9,
    paddingHorizontal: 4.3,
    borderWidth: 1,
    borderRadius: 4 * FONT_SCALE,
    borderColor: Colors.brandColor2,
  },
  selected: { backgroundColor: Colors.brandColor1, borderColor: Colors.brandColor1 },
});
