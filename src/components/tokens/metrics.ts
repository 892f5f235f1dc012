import { getDefaultHeaderHeight } from '@react-navigation/elements';
import { Dimensions, PixelRatio } from 'react-native';

import { getBottomSpace, getStatusBarHeight } from '@/platform/notch';

const { width, height } = Dimensions.get('window');

/** Of the upright window when the app starts, however it is held; turning or resizing it later changes none of these. */
export const SCREEN_WIDTH = Math.min(width, height);
export const SCREEN_HEIGHT = Math.max(width, height);
export const SCREEN_HEIGHT_FACTOR = SCREEN_HEIGHT / 812;

export const DEFAULT_HORIZONTAL_SEPARATION = 16;
export const INPUT_HORIZONTAL_SEPARATION = 24;
export const DEFAULT_MARGIN_BOTTOM = 8;
export const DEFAULT_INPUT_SEPARATION = 8;
export const INPUT_WIDTH = SCREEN_WIDTH - 2 * DEFAULT_HORIZONTAL_SEPARATION;
/** One of two columns side by side. */
export const HALF_SIZE_WIDTH = (INPUT_WIDTH - DEFAULT_INPUT_SEPARATION) / 2;

/** What a stack's header measures below the status bar: more on Android and in a browser than on an iPhone. */
export const HEADER_HEIGHT = getDefaultHeaderHeight({ width: SCREEN_WIDTH, height: SCREEN_HEIGHT }, false, 0);
/** The main header, with logo and bag. */
export const GLOBAL_HEADER_HEIGHT = SCREEN_HEIGHT * 0.12;
export const STATUS_BAR_HEIGHT = getStatusBarHeight(true);
export const BOTTOM_SPACE_HEIGHT = getBottomSpace();
export const DEFAULT_PADDING_TOP_NO_HEADER = STATUS_BAR_HEIGHT + HEADER_HEIGHT;

export const SMALL_DEVICE_HEIGHT = 600;
export const SMALL_DEVICE = SCREEN_HEIGHT < SMALL_DEVICE_HEIGHT;
/** A sheet of the middle height would cut its content off. */
export const IS_LOW_SCREEN = SCREEN_HEIGHT < 800;
/** How far texts may grow with the customer's system setting. */
export const MAX_FONT_SCALING = SMALL_DEVICE ? 1 : 1.2;
export const FONT_SCALE = PixelRatio.getFontScale();
