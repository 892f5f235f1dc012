/*
 * Defines the style sheets that screens share for containers and cards, for rows and centred
 * content, and for stack headers. They are built from the colours, metrics, shadow and text styles
 * of this folder. All are created once, when the module loads, so sizes taken from the metrics
 * don't follow a later change of the window.
 */
import { StyleSheet } from 'react-native';

import { Colors } from './colors';
import { DEFAULT_HORIZONTAL_SEPARATION, DEFAULT_PADDING_TOP_NO_HEADER } from './metrics';
import { cardShadow } from './shadows';
import { textStyles } from './typography';

/** Opacity of what is being pressed. */
export const DEFAULT_OPACITY = 0.6;

/**
 * A plain object outside the sheet, because two entries build on it. One takes it as it is; the
 * other spreads it first and then sets its own marginTop, so 24 wins over 16. With the spread
 * last, 16 would win.
 */
const whiteCardContainer = {
  ...cardShadow,
  backgroundColor: Colors.uiColor1,
  borderRadius: 4,
  marginHorizontal: 16,
  marginTop: 16,
};

/**
 * The top padding of container is the status bar plus the height of a stack header, so its content
 * starts where it would below such a header.
 */
export const commonStyles = StyleSheet.create({
  container: {
    flex: 1,
    backgroundColor: Colors.uiColor11,
    paddingHorizontal: DEFAULT_HORIZONTAL_SEPARATION,
    paddingTop: DEFAULT_PADDING_TOP_NO_HEADER,
  },
  cardContainer: {
    backgroundColor: Colors.uiColor11,
    paddingVertical: 24,
    paddingHorizontal: 16,
    marginBottom: 10,
  },
  dashboardButtonsContainer: { paddingBottom: 24, paddingHorizontal: 16, paddingTop: 16 },
  dashboardTitle: {
    color: Colors.textColor1,
    paddingHorizontal: 16,
    paddingTop: 24,
    textTransform: 'uppercase',
  },
  whiteCardContainer,
  whiteCardContainerWithPadding: { ...whiteCardContainer, marginTop: 24, padding: 24 },
  /** Products that can't be bought. */
  outOfStockView: { opacity: 0.5 },
});

/**
 * Rows without alignItems stretch their children to the height of the row; those with 'center'
 * keep each child's own height. The loader's container also has flex: 1, so it fills its parent,
 * while centerContainer is as high as its content.
 */
export const containerStyles = StyleSheet.create({
  rowContainer: { flexDirection: 'row' },
  rowWithSpaceBetween: { flexDirection: 'row', justifyContent: 'space-between' },
  spacedRowContainer: { flexDirection: 'row', justifyContent: 'space-between' },
  centerRowContainer: { flexDirection: 'row', justifyContent: 'center', alignItems: 'center' },
  centerSpacedRowContainer: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center' },
  centerContainer: { justifyContent: 'center', alignItems: 'center' },
  loaderContainer: { flex: 1, justifyContent: 'center', alignItems: 'center' },
});

/** Flat white stack headers. */
export const navigationStyles = StyleSheet.create({
  headerTitleStyle: { ...textStyles.H2, textTransform: 'uppercase', color: Colors.textColor1 },
  headerStyle: { backgroundColor: Colors.uiColor1, borderBottomWidth: 0, boxShadow: 'none', elevation: 0 },
  headerBackTitleStyle: { ...textStyles.H3, textTransform: 'uppercase' },
});
