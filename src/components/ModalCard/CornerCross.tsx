import { StyleSheet } from 'react-native';

import { svgIcons } from '@/assets/svgIcons';
import { Image } from '@/components/Image';
import { TouchableOpacity } from '@/components/TouchableOpacity';
import { Colors, containerStyles } from '@/components/tokens';
import { strings } from '@/text/strings';

interface CornerCrossProps {
  onPress: () => void;
  label?: string;
  hint?: string;
  /** At the top of the card, on this side. */
  side?: 'left' | 'right';
  testID?: string;
}

/** Closes the card or sheet that it lies on. */
export const CornerCross = ({
  onPress,
  label = strings.CLOSE,
  hint,
  side = 'right',
  testID,
}: CornerCrossProps) => (
  <TouchableOpacity
    role="button"
    accessibilityLabel={label}
    accessibilityHint={hint}
    testID={testID}
    style={[styles.button, { [side]: 8 }]}
    onPress={onPress}
  >
    <Image isLocalSvg source={svgIcons.CANCEL} style={styles.cross} />
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  button: { ...containerStyles.centerContainer, position: 'absolute', top: 11, width: 44, height: 44 },
  cross: { width: 14, height: 14, tintColor: Colors.textColor1 },
});
