import { StyleSheet } from 'react-native';

import { svgIcons } from '@/assets/svgIcons';
import { Colors, spacing } from '@/components/tokens';
import { strings } from '@/text/strings';

import { HeaderButton } from './HeaderButton';

/** For the left of a header, which hands it the way back. */
export const CloseButton = (props: { onPress?: () => void; accessibilityHint?: string; testID?: string }) => (
  <HeaderButton
    accessibilityLabel={strings.CLOSE}
    image={svgIcons.CLOSE}
    isLocalSvg
    imageStyle={styles.icon}
    onPress={props.onPress}
    accessibilityHint={props.accessibilityHint}
    testID={props.testID}
  />
);

const styles = StyleSheet.create({
  icon: { width: 18, height: 18, marginHorizontal: spacing.lg, tintColor: Colors.ctaColor2 },
});
