import { Dimensions, Platform, StatusBar } from 'react-native';

const { width, height } = Dimensions.get('window');

const isNotchedPhone =
  Platform.OS === 'ios' &&
  !Platform.isPad &&
  !Platform.isTV &&
  ((width === 375 && height === 812) || (width === 414 && height === 896));

export function getStatusBarHeight(hideOnAndroid?: boolean) {
  if (Platform.OS === 'ios') return isNotchedPhone ? 44 : 20;
  return Platform.OS === 'android' && !hideOnAndroid ? (StatusBar.currentHeight ?? 0) : 0;
}

export const getBottomSpace = () => (isNotchedPhone ? 34 : 0);

interface Sizes<Value> {
  sm: Value;
  md: Value;
  lg: Value;
}

export function responsiveValue<Value>({ sm, md, lg }: Sizes<Value>) {
  if (width <= 320) return sm;
  return width <= 414 ? md : lg;
}

export function responsiveValueByHeight<Value>({ sm, md, lg }: Sizes<Value>) {
  if (height < 736) return sm;
  return height < 896 ? md : lg;
}
