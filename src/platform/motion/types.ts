import type { PropsWithChildren } from 'react';
import type { ScrollViewProps, StyleProp, ViewProps, ViewStyle } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';
import type { CircleProps } from 'react-native-svg';

/** A number that changes from frame to frame without drawing its owner again. */
export type Motion = Pick<SharedValue<number>, 'get' | 'set'>;

export interface Glide {
  /** In milliseconds. */
  duration: number;
  /** How much of the way is done after which share of the time. Without it, start and end are slow. */
  easing?: (time: number) => number;
}

/** `before` is null at the first call. */
export type MotionReaction = (value: number, before: number | null) => void;

export type MovingViewProps = ViewProps & { motion: Motion; styleAt: (value: number) => ViewStyle };

export type MovingCircleProps = CircleProps & {
  motion: Motion;
  propsAt: (value: number) => Pick<CircleProps, 'strokeDashoffset'>;
};

type BoxProps = PropsWithChildren<{ style?: StyleProp<ViewStyle> }>;

export type EntranceProps = BoxProps & {
  /** How far below its place the content starts; negative for above. */
  fromY: number;
  duration: number;
};

export type TurningViewProps = Pick<BoxProps, 'style'> & { isTurning: boolean };

/** So far a finger may stray before it is clear whether it swipes sideways or scrolls. */
export const SWIPE_SLOP = 10;

export type SwipeViewProps = BoxProps & {
  isEnabled: boolean;
  onStart: () => void;
  /** Told how far the finger has gone to the right. */
  onMove: (distance: number) => void;
  /** The speed is in points a second. */
  onEnd: (distance: number, speed: number) => void;
};

export type PullScrollViewProps = ScrollViewProps & {
  /** Is told how far the page is scrolled: negative while it is pulled past its top. */
  scrollY: Motion;
  isRefreshing: boolean;
  onRefresh: () => void;
};
