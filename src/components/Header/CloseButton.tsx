import { StyleSheet } from 'react-native';

import { svgIcons } from '@/assets/svgIcons';
import { Image } from '@/components/Image';
import { TouchableOpacity } from '@/components/TouchableOpacity';
import { Colors, spacing } from '@/components/tokens';
import { strings } from '@/text/strings';

/** For the left of a header, which hands it the way back. */
export function CloseButton({ onPress }: { onPress?: () => void }) {
  return (
    <TouchableOpacity role="button" aria-label={strings.CLOSE} hitSlop={13} onPress={onPress}>
      <Image isLocalSvg source={svgIcons.CLOSE} style={styles.icon} />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  icon: {
    width: 18,
    height: 18,
    marginHorizontal: spacing.lg,
    tintColor: Colors.ctaColor2,
  },
});
