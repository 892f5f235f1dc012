import { Dimensions, Platform, StatusBar } from 'react-native';

const IPHONE_X_STATUS_BAR_HEIGHT = 44;
const NOTCHED_WINDOWS = ['375x812', '414x896'];

const { width, height } = Dimensions.get('window');
const isNotched =
  Platform.OS === 'ios' &&
  !Platform.isPad &&
  !Platform.isTV &&
  NOTCHED_WINDOWS.includes(`${width}x${height}`);

export function getStatusBarHeight(skipAndroid = false) {
  if (Platform.OS === 'android') return skipAndroid ? 0 : (StatusBar.currentHeight ?? 0);
  return isNotched ? IPHONE_X_STATUS_BAR_HEIGHT : 20;
}

export const getBottomSpace = () => (isNotched ? 34 : 0);
