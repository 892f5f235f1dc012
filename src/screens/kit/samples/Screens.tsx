/*
 * Shows the header parts, error and placeholder screens, pull to refresh and tabs inside a small
 * navigator with one screen. The navigator's options draw the header, while the screen below it
 * scrolls through the samples. The retry buttons and one of the refresh samples share a counter,
 * and the tabs samples tie the scrolling of their lists to a shared value.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { useState } from 'react';
import { FlatList, ScrollView, StyleSheet, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';

import { ErrorScreen } from '@/components/ErrorScreen';
import {
  HeaderBackButton,
  HeaderButton,
  HeaderNotifications,
  HeaderShopBag,
  HeaderTitle,
} from '@/components/Header';
import { PlaceholderView } from '@/components/PlaceholderView';
import { PullToRefreshScrollView, useRefreshControls } from '@/components/PullToRefreshScrollView';
import type { TabScene } from '@/components/Tabs';
import { Tabs } from '@/components/Tabs';
import { Text } from '@/components/Text';
import { Colors, spacing } from '@/components/tokens';
import { getCartItemsCount } from '@/data/requests/bag';
import { RefreshControl } from '@/platform/RefreshControl';

import { Sample } from '../Sample';

const Stack = createStackNavigator();
/**
 * "Row 1" to "Row 40". The texts are unique, so they can serve as keys.
 */
const ROWS = Array.from({ length: 40 }, (_, index) => `Row ${index + 1}`);
/**
 * Kept outside the component so that the entries stay the same objects across renders: the scroll
 * handler below compares routes by identity.
 */
const TABS = [
  { key: 'featured', title: 'Featured', disabled: true },
  { key: 'products', title: 'Products' },
  { key: 'services', title: 'Services' },
];

/** What needs a navigator around it. */
export const Screens = () => (
  <View style={styles.navigator}>
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen
          name="Kit"
          component={ScreenSamples}
          options={{
            // The stack has a single screen and would draw no back button by itself, so the button
            // is put in explicitly.
            headerLeft: () => <HeaderBackButton />,
            headerTitleAlign: 'center',
            headerTitle: () => <HeaderTitle title="Free gift" subtitle="Choose one" />,
            headerRight: () => (
              <View style={styles.row}>
                <HeaderButton title="Done" accessibilityHint="Ends the choice" onPress={() => {}} />
                <HeaderNotifications />
                <HeaderShopBag />
              </View>
            ),
          }}
        />
      </Stack.Navigator>
    </NavigationContainer>
  </View>
);

/**
 * One counter serves every retry and the controlled pull to refresh. An odd count means
 * refreshing: the first pull makes it 1 and starts the spinner, the second makes it 2 and ends it.
 * A retry on one of the error screens flips the spinner as well.
 */
function ScreenSamples() {
  const [retries, setRetries] = useState(0);
  const retry = () => setRetries(retries + 1);
  return (
    <ScrollView contentContainerStyle={styles.samples}>
      <Sample title={`Failed to load, retried ${retries} times`}>
        <View style={styles.screen}>
          <ErrorScreen
            error="This appointment does not have a colorist associated"
            onBack={() => {}}
            onRetry={retry}
          />
        </View>
      </Sample>
      <Sample title="No internet">
        <View style={styles.screen}>
          <ErrorScreen error="NETWORK_ERROR" onRetry={retry} />
        </View>
      </Sample>
      <Sample title="Placeholder">
        <View style={styles.screen}>
          <PlaceholderView onRetryTap={retry} />
        </View>
      </Sample>
      <Sample title="Pull to refresh">
        <View style={styles.screen}>
          <BoundToRequest />
        </View>
        <View style={styles.screen}>
          <PullToRefreshScrollView isRefreshing={retries % 2 === 1} onRefresh={retry}>
            <Text>Pull, and pull again to end it</Text>
          </PullToRefreshScrollView>
        </View>
      </Sample>
      <Sample title="Tabs over lists">
        <View style={styles.screen}>
          <TabsOverLists />
        </View>
        <View style={styles.screen}>
          <TabsOverLists boxStyle />
        </View>
      </Sample>
    </ScrollView>
  );
}

/**
 * The refresh control takes its props from the hook, which is handed the request function itself
 * and not its result.
 */
function BoundToRequest() {
  const controls = useRefreshControls(getCartItemsCount);
  return (
    <ScrollView testID="bound-to-request" refreshControl={<RefreshControl {...controls} />}>
      {ROWS.map((row) => (
        <Text key={row}>{row}</Text>
      ))}
    </ScrollView>
  );
}

/**
 * The headerHeight of 200 and the top padding in belowHeader belong together: if one changes
 * alone, the first rows start under the header or leave a gap.
 */
function TabsOverLists({ boxStyle }: { boxStyle?: boolean }) {
  const scrollY = useSharedValue(0);
  return (
    <Tabs
      scrollY={scrollY}
      headerHeight={200}
      initialRoutes={TABS}
      boxStyle={boxStyle}
      renderScene={({ route, tabIndex, listRefArr }: TabScene<(typeof TABS)[number]>) => (
        <FlatList
          ref={(list) => {
            // Enters the list under its route's key, through which it can be found by tab. The ref
            // is a new function on each render, so leaving and entering can repeat while the list
            // stays mounted.
            if (list) listRefArr.current.push({ key: route.key, value: list });
            // React runs this in place of a call with null. Without it a rerender would enter the
            // same list twice, and an unmounted list would stay in the array.
            return () => {
              listRefArr.current = listRefArr.current.filter(({ value }) => value !== list);
            };
          }}
          testID={`list-${route.key}`}
          data={ROWS}
          contentContainerStyle={styles.belowHeader}
          renderItem={({ item }) => <Text>{`${route.title} ${item}`}</Text>}
          onScroll={({ nativeEvent }) => {
            // Only the list whose route stands at tabIndex may move the shared value: with
            // tabIndex 1 that is Products. An offset from another tab's list would otherwise
            // overwrite it.
            if (TABS[tabIndex] === route) scrollY.set(nativeEvent.contentOffset.y);
          }}
        />
      )}
    />
  );
}

const styles = StyleSheet.create({
  navigator: { height: 680, marginHorizontal: -spacing.lg },
  row: { flexDirection: 'row', alignItems: 'center' },
  samples: { gap: spacing['2xl'], paddingTop: spacing.lg },
  screen: { height: 420, backgroundColor: Colors.uiColor1 },
  belowHeader: { paddingTop: 200 },
});
