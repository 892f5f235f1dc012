import { HeaderTitle } from '@react-navigation/elements';
import type { StackNavigationOptions } from '@react-navigation/stack';
import { TransitionPresets } from '@react-navigation/stack';

import { HeaderBackButton, HeaderLogoTitle, HeaderShopBag } from '@/components/Header';
import { Colors, GLOBAL_HEADER_HEIGHT, navigationStyles, spacing } from '@/components/tokens';
import { goBack } from '@/navigation/go';

/** Title in the middle, way back on the left. */
export const HEADER_OPTIONS: StackNavigationOptions = {
  headerShown: true,
  headerTitleAlign: 'center',
  // An empty title would still be announced as a heading.
  headerTitle: (title) => (title.children ? <HeaderTitle {...title} /> : null),
  headerLeft: () => <HeaderBackButton onPress={goBack} />,
  ...navigationStyles,
};

/** Logo and shopping bag. */
export const GLOBAL_HEADER_OPTIONS: StackNavigationOptions = {
  ...HEADER_OPTIONS,
  headerLeft: () => <HeaderLogoTitle style={{ marginLeft: spacing.lg }} />,
  // The bag's picture ends where the content below does; its touch area is wider.
  headerRight: () => <HeaderShopBag style={{ marginRight: spacing['3xs'] }} />,
  headerStyle: [
    navigationStyles.headerStyle,
    { height: GLOBAL_HEADER_HEIGHT, borderBottomWidth: 1, borderBottomColor: Colors.uiColor4 },
  ],
};

export const HEADER_OPTIONS_TRANSPARENT: StackNavigationOptions = {
  ...HEADER_OPTIONS,
  headerStyle: { ...navigationStyles.headerStyle, backgroundColor: Colors.uiColor11 },
};

/** A flow that slides up over the app. */
export const SCREEN_OPTIONS_MODAL: StackNavigationOptions = {
  ...HEADER_OPTIONS,
  ...TransitionPresets.ModalPresentationIOS,
  presentation: 'modal',
  gestureEnabled: false,
  cardOverlayEnabled: true,
  headerStatusBarHeight: 0,
  title: '',
};
