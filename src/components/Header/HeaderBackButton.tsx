/*
 * Puts the app's colours, label style, test id and chevron on the navigator's back button. A press
 * first checks that the screen still has the focus, then runs the caller's handler or, without
 * one, goes back.
 */
import type { HeaderBackButtonProps } from '@react-navigation/elements';
import { HeaderBackButton as NavigatorBackButton } from '@react-navigation/elements';
import { useNavigation } from '@react-navigation/native';
import { I18nManager, StyleSheet } from 'react-native';

import { svgIcons } from '@/assets/svgIcons';
import { Image } from '@/components/Image';
import { testIds } from '@/components/testIds';
import { Colors, navigationStyles } from '@/components/tokens';
import { IS_IOS } from '@/text/constants';

/** The navigator's own back button in the app's look. A second press, while its screen leaves, does nothing. */
export function HeaderBackButton({ onPress, ...props }: HeaderBackButtonProps) {
  // The caller's onPress is taken out of the props, so the spread at the end can replace the tint
  // or the test id but not the guarded handler.
  const navigation = useNavigation();
  return (
    <NavigatorBackButton
      tintColor={Colors.ctaColor2}
      labelStyle={navigationStyles.headerBackTitleStyle}
      testID={testIds.HEADER_BACK_BUTTON}
      backImage={({ tintColor }) => (
        <Image isLocalSvg source={svgIcons.CHEVRON_RIGHT} style={[styles.icon, { tintColor }]} />
      )}
      onPress={() => navigation.isFocused() && (onPress ?? navigation.goBack)()}
      {...props}
    />
  );
}

/**
 * The chevron points right, so scaleX -1 mirrors it for left-to-right layouts, and 1 keeps it for
 * right-to-left ones.
 */
const styles = StyleSheet.create({
  icon: {
    ...(IS_IOS
      ? { width: 13, height: 21, marginLeft: 8, marginVertical: 12, marginRight: 6 }
      : { width: 24, height: 24, margin: 3 }),
    transform: [{ scaleX: I18nManager.isRTL ? 1 : -1 }],
  },
});
