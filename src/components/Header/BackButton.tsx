import { StyleSheet } from 'react-native';

import { svgIcons } from '@/assets/svgIcons';
import { Colors } from '@/components/tokens';
import { strings } from '@/text/strings';

import { HeaderButton } from './HeaderButton';

/** For the left of a navigator's header, which hands it the way back. */
export const BackButton = ({ onPress }: { onPress?: () => void }) => (
  <HeaderButton
    accessibilityLabel={strings.BACK}
    image={svgIcons.CHEVRON_RIGHT}
    isLocalSvg
    imageStyle={styles.icon}
    onPress={onPress}
  />
);

const styles = StyleSheet.create({
  icon: {
    width: 24,
    height: 24,
    marginHorizontal: 4,
    tintColor: Colors.ctaColor2,
    transform: [{ rotate: '180deg' }],
  },
});
