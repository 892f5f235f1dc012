/*
 * Draws the bar at the bottom and the page of the chosen tab. One table gives each tab its route,
 * label, icon and test id; its order is the order in the bar, and its first entry is where the
 * navigator opens. `screenOf` supplies the page, and a frame around each one catches its errors
 * and waits for its code, so a tab that fails leaves the bar and the other tabs usable.
 */
import type { BottomTabNavigationOptions } from '@react-navigation/bottom-tabs';
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import type { NavigationState } from '@react-navigation/native';
import { useIsFocused } from '@react-navigation/native';
import type { ComponentProps } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { images } from '@/assets/images';
import { testIds } from '@/components/testIds';
import { ColorAlpha, Colors, fonts, responsiveValue } from '@/components/tokens';
import * as routes from '@/navigation/routes';
import { Silhouette } from '@/platform/Silhouette';
import { growsWithZoomedText } from '@/platform/textZoom';
import { strings } from '@/text/strings';

import { ScreenFrame } from './ScreenFrame';
import { GLOBAL_HEADER_OPTIONS } from './headerOptions';
import { screenOf } from './screenOf';

const Tab = createBottomTabNavigator();

/**
 * Without `as const` the icons and test ids would widen to plain strings, and the compiler could
 * no longer check them as keys of `images.TAB_NAV` and `testIds.TAB_NAVIGATOR`, nor the names as
 * screens.
 */
const TABS = [
  { name: routes.DASHBOARD_SCREEN, label: strings.TAB_BAR.dashboardLabel, icon: 'HOME_ICON', testId: 'home' },
  {
    name: routes.VISIT_US_SCREEN,
    label: strings.TAB_BAR.tressaryLabel,
    icon: 'TRESSARY_ICON',
    testId: 'visitUs',
  },
  {
    name: routes.SUBSCRIPTIONS_SCREEN,
    label: strings.TAB_BAR.membershipLabel,
    icon: 'MEMBERSHIP_ICON',
    testId: 'membership',
  },
  { name: routes.SHOP_SCREEN, label: strings.SHOP.title, icon: 'GLOSS_ICON', testId: 'shop' },
  { name: routes.PROFILE_SCREEN, label: strings.PROFILE.title, icon: 'PROFILE_ICON', testId: 'more' },
] as const;

/** These tabs draw a header of their own. */
const WITH_OWN_HEADER: string[] = [routes.DASHBOARD_SCREEN, routes.VISIT_US_SCREEN];
/** It is part of a tab: above all of them, it would push the whole page down and up as it comes and goes. */
const HEADER = { ...GLOBAL_HEADER_OPTIONS, title: '' } as BottomTabNavigationOptions;

export function TabNavigator() {
  // The options are worked out for each route from the navigator's current state. With the shop in
  // front, its header is shown and the profile's is not; with the dashboard in front, none of
  // these headers is shown, since that tab is in `WITH_OWN_HEADER`.
  return (
    <Tab.Navigator
      screenLayout={(screen) => <TabFrame {...screen} />}
      screenOptions={({ route, navigation }) => ({
        ...HEADER,
        headerShown: !WITH_OWN_HEADER.includes(route.name) && isChosen(route, navigation.getState()),
        tabBarActiveTintColor: Colors.ctaColor2,
        tabBarInactiveTintColor: Colors.textColor3,
        tabBarStyle: {
          backgroundColor: Colors.uiColor2 + ColorAlpha[90],
          elevation: 0,
          ...growsWithZoomedText(49),
        },
      })}
    >
      {TABS.map(({ name, label, icon, testId }) => (
        <Tab.Screen
          key={name}
          name={name}
          component={screenOf(name)}
          options={{
            // As a function the label keeps its own text style and gets the active or inactive
            // tint as `color`; a plain string would be drawn in the bar's style.
            tabBarLabel: ({ color }) => (
              <Text allowFontScaling={false} style={[styles.label, { color }]}>
                {label}
              </Text>
            ),
            tabBarAccessibilityLabel: label,
            tabBarIcon: ({ color }) => <Silhouette source={images.TAB_NAV[icon]} color={color} size={20} />,
            tabBarButtonTestID: testIds.TAB_NAVIGATOR[testId],
          }}
        />
      ))}
    </Tab.Navigator>
  );
}

/**
 * `index` points at the tab in front: at index 3 only the fourth route's key matches, so only that
 * tab counts as chosen. Should it point at no route, the answer is false.
 */
const isChosen = ({ key }: { key: string }, { routes: tabs, index }: NavigationState) =>
  tabs[index]?.key === key;

/** In a browser the tabs behind the one in front would still be read out and reached by keyboard. */
function TabFrame(screen: ComponentProps<typeof ScreenFrame>) {
  // Only the style changes with the focus. The frame stays mounted while hidden, so a tab keeps
  // its state and comes back as it was left.
  return (
    <View style={useIsFocused() ? styles.shown : styles.hidden}>
      <ScreenFrame {...screen} />
    </View>
  );
}

const styles = StyleSheet.create({
  label: {
    fontFamily: fonts.PRIMARY_FONT_BOLD,
    // On the narrowest phones "MEMBERSHIP" needs the padding of its tab too.
    fontSize: responsiveValue({ sm: 9, md: 10, lg: 10 }),
    maxWidth: '115%',
    textAlign: 'center',
  },
  shown: { flex: 1 },
  hidden: { display: 'none' },
});
