import { StyleSheet } from 'react-native';

import { svgIcons } from '@/assets/svgIcons';
import { Image } from '@/components/Image';
import { TouchableOpacity } from '@/components/TouchableOpacity';
import { Colors } from '@/components/tokens';
import { strings } from '@/text/strings';

/** For the left of a navigator's header, which hands it the way back. */
export function BackButton({ onPress }: { onPress?: () => void }) {
  return (
    <TouchableOpacity role="button" aria-label={strings.BACK} hitSlop={10} onPress={onPress}>
      <Image isLocalSvg source={svgIcons.CHEVRON_RIGHT} style={styles.icon} />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  icon: {
    width: 24,
    height: 24,
    marginHorizontal: 4,
    tintColor: Colors.ctaColor2,
    transform: [{ rotate: '180deg' }],
  },
});
