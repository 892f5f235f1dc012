/*
 * Draws the tabs as equal shares of a bar, with an indicator that slides to the focused one. It
 * holds no state: the index comes from the caller, a press merely reports which tab was meant, and
 * the indicator moves once the new index arrives. Two style sheets with the same keys supply the
 * plain and the boxed look.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import type { CSSTransitionProperties } from 'react-native-reanimated';
import Animated from 'react-native-reanimated';

import { Text } from '@/components/Text';
import { Colors, containerStyles } from '@/components/tokens';
import { IS_ANDROID } from '@/text/constants';

import type { TabRoute } from './Tabs';

interface TabProps {
  routes: TabRoute[];
  tabIndex: number;
  boxStyle: boolean;
  /**
   * Also called for the tab that is already focused, but not for a disabled one.
   */
  onTabPress: (index: number) => void;
}

/** The tab bar, over the top of the pages. */
export function Tab({ routes, tabIndex, boxStyle, onTabPress }: TabProps) {
  const look = boxStyle ? boxStyles : defaultStyles;
  // Width of a tab in percent. With four routes it is 25, and the indicator for index 2 starts at
  // 50%.
  const share = 100 / routes.length;
  // The indicator comes before the labels so that they are painted over it. In the boxed look it
  // fills the bar and would otherwise hide the focused title.
  return (
    <View style={[styles.container, look.container]}>
      <View role="tablist" style={look.bar}>
        <Animated.View
          style={[
            styles.indicator,
            look.indicator,
            { width: `${share}%`, left: `${share * tabIndex}%` },
            sliding,
          ]}
        />
        {routes.map(({ key, title, disabled }, index) => {
          const isFocused = index === tabIndex;
          return (
            <Pressable
              key={key}
              role="tab"
              aria-selected={isFocused}
              disabled={disabled}
              style={styles.tab}
              onPress={() => onTabPress(index)}
            >
              <Text
                type="P1_B"
                allowFontScaling={false}
                numberOfLines={1}
                style={isFocused ? look.focusedLabel : look.label}
              >
                {title}
              </Text>
            </Pressable>
          );
        })}
      </View>
    </View>
  );
}

/**
 * Applies to `left` alone: a new number of tabs changes the indicator's width at once.
 */
const sliding: CSSTransitionProperties = { transitionProperty: 'left', transitionDuration: '0.25s' };

/**
 * The bar is out of the layout flow and takes no room from the pages, which have to leave space
 * for it. `flex: 1` gives the tabs equal widths, which the indicator's percentages rely on.
 */
const styles = StyleSheet.create({
  container: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1 },
  indicator: { position: 'absolute', bottom: 0 },
  tab: { ...containerStyles.centerContainer, flex: 1 },
});

/**
 * The empty entries keep the keys the same as in `boxStyles`, as the component reads them from
 * either sheet.
 */
const defaultStyles = StyleSheet.create({
  container: {},
  bar: {
    flexDirection: 'row',
    height: 48,
    backgroundColor: Colors.uiColor1,
    borderBottomWidth: 1,
    borderBottomColor: Colors.uiColor5,
  },
  indicator: { height: 4, backgroundColor: Colors.textColor1 },
  label: { opacity: 0.2 },
  focusedLabel: {},
});

/**
 * With its margins the bar takes 20 + 46 + 20 = 86, and 106 on Android with the padding. The
 * focused label needs a colour of its own, because the indicator behind it has the colour of the
 * other labels.
 */
const boxStyles = StyleSheet.create({
  container: { backgroundColor: Colors.uiColor11, paddingTop: IS_ANDROID ? 20 : 0 },
  bar: {
    flexDirection: 'row',
    height: 46,
    margin: 20,
    borderRadius: 2,
    borderWidth: 1,
    borderColor: Colors.brandColor1,
    backgroundColor: Colors.uiColor11,
  },
  indicator: { height: '100%', backgroundColor: Colors.brandColor1 },
  label: { color: Colors.brandColor1 },
  focusedLabel: { color: Colors.uiColor1 },
});
