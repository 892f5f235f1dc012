/*
 * Picks one of three values by the width or height measured at the start.
 */
import { SCREEN_HEIGHT, SCREEN_WIDTH } from './metrics';

interface Sizes<Value> {
  sm: Value;
  md: Value;
  lg: Value;
}

export function responsiveValue<Value>({ sm, md, lg }: Sizes<Value>) {
  if (SCREEN_WIDTH <= 320) return sm;
  return SCREEN_WIDTH <= 414 ? md : lg;
}

/**
 * Heights from 736 up to, but not including, 896 give md.
 */
export function responsiveValueByHeight<Value>({ sm, md, lg }: Sizes<Value>) {
  if (SCREEN_HEIGHT < 736) return sm;
  return SCREEN_HEIGHT < 896 ? md : lg;
}
