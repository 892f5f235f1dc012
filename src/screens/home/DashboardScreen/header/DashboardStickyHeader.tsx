import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { DASHBOARD_HEADER_BUTTON_WRAPPER_HEIGHT, DashboardHeaderButtonWrapper } from '@/components/Header';
import { Loader } from '@/components/Loader';
import { containerStyles, spacing } from '@/components/tokens';
import type { Motion } from '@/platform/motion';
import { MovingView } from '@/platform/motion';
import { CAN_OVERSCROLL } from '@/platform/overscroll';

const PULL_TO_REFRESH_INDICATOR_WIDTH = 4;
const PULL_TO_REFRESH_RADIUS = (DASHBOARD_HEADER_BUTTON_WRAPPER_HEIGHT - spacing['2xs']) / 2;

interface DashboardStickyHeaderProps {
  leadingButton: ReactNode;
  trailingButton: ReactNode;
  scrollY: Motion;
  /** How far the bar scrolls up with the page before it stays. */
  topOffset: number;
  isRefetching: boolean;
}

/** The buttons that float over the page. A pull fades them out and brings a spinner down in their place. */
export function DashboardStickyHeader({
  leadingButton,
  trailingButton,
  scrollY,
  topOffset,
  isRefetching,
}: DashboardStickyHeaderProps) {
  const safeAreaTop = useSafeAreaInsets().top;
  const top = safeAreaTop + spacing['2xs'];
  // A low status bar would hide neither the spinner at rest, nor leave any way to fade in.
  const pull = Math.max(safeAreaTop, DASHBOARD_HEADER_BUTTON_WRAPPER_HEIGHT + spacing['2xs']);

  const barAt = (y: number) => {
    'worklet';
    return {
      opacity: Math.min(Math.max(1 + y / pull, 0), 1),
      transform: [{ translateY: Math.max(topOffset - y, 0) }],
    };
  };
  const spinnerAt = (y: number) => {
    'worklet';
    const pulled = Math.max(-y / pull, 0);
    return { transform: [{ translateY: pulled * (top + topOffset + pull) - pull }] };
  };

  return (
    <>
      <MovingView motion={scrollY} styleAt={barAt} style={[styles.bar, { top }]}>
        {leadingButton}
        {trailingButton}
      </MovingView>
      {CAN_OVERSCROLL && (
        <MovingView motion={scrollY} styleAt={spinnerAt} aria-hidden={!isRefetching} style={styles.spinner}>
          <DashboardHeaderButtonWrapper isCircle>
            <Loader
              animating={isRefetching}
              borderWidth={PULL_TO_REFRESH_INDICATOR_WIDTH}
              circleRadius={PULL_TO_REFRESH_RADIUS}
            />
          </DashboardHeaderButtonWrapper>
        </MovingView>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  // Over the page, though keyboard and screen reader come to it first.
  bar: {
    zIndex: 1,
    ...containerStyles.centerSpacedRowContainer,
    position: 'absolute',
    left: spacing['2xl'],
    right: spacing['2xl'],
    pointerEvents: 'box-none',
  },
  spinner: { zIndex: 1, position: 'absolute', top: 0, alignSelf: 'center', pointerEvents: 'none' },
});
