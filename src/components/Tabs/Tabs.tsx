import { useIsFocused } from '@react-navigation/native';
import type { ReactNode, RefObject } from 'react';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';
import { useAnimatedReaction } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { Pager } from '@/components/Pager';

import { Tab } from './Tab';
import { syncedOffset } from './syncedOffset';

export interface TabRoute {
  key: string;
  title: string;
  disabled?: boolean;
}

/** The list of a page, under the key of its route. */
interface RegisteredList {
  key: string;
  value: { scrollToOffset: (to: { offset: number; animated: boolean }) => void };
}

export interface TabScene<Route> {
  route: Route;
  tabIndex: number;
  setTabIndex: (index: number) => void;
  /** A page whose list scrolls under the common header adds it here. */
  listRefArr: RefObject<RegisteredList[]>;
}

interface TabsProps<Route> {
  /** How far the visible page is scrolled; the pages drive it. */
  scrollY: SharedValue<number>;
  /** Height of the header that the lists scroll under. */
  headerHeight?: number;
  initialRoutes: Route[];
  renderScene: (scene: TabScene<Route>) => ReactNode;
  onTabFocus?: (index: number) => void;
  boxStyle?: boolean;
}

/** After so many milliseconds without movement a list has come to rest. */
const REST = 120;

export function Tabs<Route extends TabRoute>({
  scrollY,
  headerHeight = 0,
  initialRoutes: routes,
  renderScene,
  onTabFocus,
  boxStyle = false,
}: TabsProps<Route>) {
  const [tabIndex, setTabIndex] = useState(() =>
    Math.max(
      routes.findIndex(({ disabled }) => !disabled),
      0,
    ),
  );
  const listRefArr = useRef<RegisteredList[]>([]);
  const offsets = useRef<Partial<Record<string, number>>>({});
  const rest = useRef<ReturnType<typeof setTimeout>>(undefined);
  const currentKey = routes[tabIndex]?.key;

  const scroll = ({ key, value }: RegisteredList, offset: number) => {
    value.scrollToOffset({ offset, animated: false });
    offsets.current[key] = offset;
  };
  const syncHiddenLists = () => {
    rest.current = undefined;
    for (const list of listRefArr.current) {
      if (list.key === currentKey) continue;
      const offset = syncedOffset(scrollY.get(), offsets.current[list.key], headerHeight);
      if (offset !== undefined) scroll(list, offset);
    }
  };
  const hearScroll = (offset: number) => {
    if (currentKey) offsets.current[currentKey] = offset;
    clearTimeout(rest.current);
    rest.current = setTimeout(syncHiddenLists, REST);
  };
  useAnimatedReaction(
    () => scrollY.get(),
    (offset, before) => {
      if (before !== null && offset !== before) scheduleOnRN(hearScroll, offset);
    },
  );
  useEffect(() => () => clearTimeout(rest.current), []);

  const isFocused = useIsFocused();
  const focusedIndex = useRef(tabIndex);
  const focusTab = useEffectEvent(() => {
    onTabFocus?.(tabIndex);
    if (focusedIndex.current === tabIndex)
      listRefArr.current.filter(({ key }) => key === currentKey).forEach((list) => scroll(list, 0));
    focusedIndex.current = tabIndex;
  });
  useEffect(() => {
    if (isFocused) focusTab();
  }, [isFocused, tabIndex]);

  const changeTab = (index: number) => {
    if (!routes[index]?.disabled) setTabIndex(index);
  };
  return (
    <View style={styles.container}>
      <Pager
        pageCount={routes.length}
        index={tabIndex}
        onIndexChange={changeTab}
        style={styles.container}
        renderPage={(page) => (
          // Else a screen reader would read on into tabs that aren't open.
          <View aria-hidden={page !== tabIndex} style={styles.container}>
            {renderScene({ route: routes[page]!, tabIndex, setTabIndex, listRefArr })}
          </View>
        )}
      />
      <Tab
        routes={routes}
        tabIndex={tabIndex}
        boxStyle={boxStyle}
        // A press while the list still glides would leave the others behind.
        onTabPress={(index) => !rest.current && changeTab(index)}
      />
    </View>
  );
}

const styles = StyleSheet.create({ container: { flex: 1 } });
