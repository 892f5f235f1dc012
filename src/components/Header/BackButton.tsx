import { StyleSheet } from 'react-native';

import { svgIcons } from '@/assets/svgIcons';
import { Colors } from '@/components/tokens';
import { IS_BROWSER } from '@/platform/os';
import { IS_IOS } from '@/text/constants';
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
    // In line with the navigator's own back button, which lies further in on Android and in a browser.
    marginHorizontal: IS_IOS && !IS_BROWSER ? 4 : 14,
    tintColor: Colors.ctaColor2,
    transform: [{ rotate: '180deg' }],
  },
});
