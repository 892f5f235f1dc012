/*
 * Draws an open or leaving sheet and moves it by one shared value, offset: 0 is the open place,
 * and larger values stand lower. A change of isOpen starts an animation of offset, and a drag
 * writes to the same value, from which the backdrop's color follows too. Closing is a round trip:
 * the close button, the backdrop or a drag calls onDismiss, the owner answers with isOpen false,
 * and onClosed comes when the sheet has slid out. The owner has to keep the sheet mounted until
 * then.
 */
import type { PropsWithChildren } from 'react';
import { useEffect, useEffectEvent } from 'react';
import { KeyboardAvoidingView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  interpolateColor,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { scheduleOnRN } from 'react-native-worklets';

import { svgIcons } from '@/assets/svgIcons';
import { Backdrop } from '@/components/Backdrop';
import { ErrorBoundary } from '@/components/ErrorBoundary';
import { Image } from '@/components/Image';
import { Text } from '@/components/Text';
import { TouchableOpacity } from '@/components/TouchableOpacity';
import type { TextVariant } from '@/components/tokens';
import { borderRadius, ColorAlpha, Colors, containerStyles, spacing } from '@/components/tokens';
import { useLayer } from '@/platform/layer';
import { strings } from '@/text/strings';

/**
 * Both ends are the same color and differ only in their alpha digits, so the fade changes nothing
 * but the opacity. The digits are appended, which needs a color of six hex digits.
 */
const BACKDROP = [`${Colors.textColor1}${ColorAlpha[50]}`, `${Colors.textColor1}00`];

type SheetProps = PropsWithChildren<{
  isOpen: boolean;
  title: string;
  titleType?: TextVariant;
  label?: string;
  /**
   * A fraction of the window's height: 0.5 of a window 800 high gives 400.
   */
  windowShare: number;
  fitsContent?: boolean;
  onDismiss: () => void;
  /** Called once the sheet is out of sight. */
  onClosed: () => void;
}>;

export function Sheet({
  isOpen,
  title,
  titleType = 'H2_B',
  label = title,
  windowShare,
  fitsContent = false,
  onDismiss,
  onClosed,
  children,
}: SheetProps) {
  // The sheet's height, or with fitsContent its upper limit. It is also the offset at which the
  // sheet counts as closed, which puts a shorter sheet out of sight as well.
  const height = useWindowDimensions().height * windowShare;
  const { top } = useSafeAreaInsets();
  const layer = useLayer(isOpen, onDismiss);
  /** How far the sheet stands below its open place. */
  const offset = useSharedValue(height);
  // The height as laid out, which with fitsContent may be less than the limit. The drag's
  // threshold and the backdrop's fade are measured by it.
  const drawnHeight = useSharedValue(height);
  const lastY = useSharedValue(0);

  // Runs after opening animations too, hence the test. As an effect event it sees the latest
  // isOpen, so a sheet reopened just before this call isn't reported closed, and a new onClosed
  // doesn't restart the animation.
  const reportClosed = useEffectEvent(() => !isOpen && onClosed());
  useEffect(() => {
    // An animation that another one or a drag cuts short arrives here with false and reports
    // nothing.
    const settled = (isFinished?: boolean) => {
      'worklet';
      if (isFinished) scheduleOnRN(reportClosed);
    };
    // Starts from wherever the sheet stands, so reopening halfway out turns it round without a
    // jump. A changed window height also runs this again and moves the sheet to its new place.
    offset.set(withTiming(isOpen ? 0 : height, undefined, settled));
  }, [isOpen, height, offset]);

  // The callbacks work on the current offset rather than on a distance from the start, so a finger
  // can also catch a sheet that is still moving.
  const drag = Gesture.Pan()
    // Upward movement belongs to what scrolls inside. Phones take the first 10 points to see whether a list scrolls.
    .activeOffsetY(16)
    .onBegin(({ absoluteY }) => lastY.set(absoluteY))
    .onUpdate(({ absoluteY }) => {
      // Adds only the step since the last event and stops at the open place. From offset 5, a
      // finger going up 20 gives 0, and coming down 10 gives 10 at once, with no lost way to make
      // up first.
      offset.set(Math.max(0, offset.get() + absoluteY - lastY.get()));
      lastY.set(absoluteY);
    })
    .onEnd(() => {
      // A third of the drawn height decides: a sheet 300 high goes at 100 and returns at 99.
      const isDismissed = offset.get() >= drawnHeight.get() / 3;
      offset.set(
        withTiming(isDismissed ? height : 0, undefined, (isFinished) => {
          // The owner hears of it only after the slide, on the React Native thread. Its isOpen
          // false then starts the effect above, whose end leads to onClosed.
          if (isFinished && isDismissed) scheduleOnRN(onDismiss);
        }),
      );
    });

  // The backdrop has faded out by the time the sheet has moved down by its own height.
  const backdropStyle = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(offset.get(), [0, drawnHeight.get()], BACKDROP),
  }));
  const sheetStyle = useAnimatedStyle(() => ({ transform: [{ translateY: offset.get() }] }));

  return (
    <View
      ref={layer}
      role="dialog"
      aria-modal
      accessibilityViewIsModal
      aria-label={label}
      // On its way out, a second tap presses nothing.
      style={[styles.layer, !isOpen && styles.leaving]}
    >
      <Animated.View style={[StyleSheet.absoluteFill, backdropStyle]}>
        <Backdrop onPress={onDismiss} />
      </Animated.View>
      <KeyboardAvoidingView behavior="padding" style={[styles.room, { paddingTop: top }]}>
        <GestureDetector gesture={drag}>
          <Animated.View
            onLayout={({ nativeEvent }) => drawnHeight.set(nativeEvent.layout.height)}
            style={[styles.sheet, fitsContent ? { maxHeight: height } : { height }, sheetStyle]}
          >
            <View style={styles.header}>
              <TouchableOpacity
                role="button"
                aria-label={strings.CLOSE}
                hitSlop={spacing.md}
                onPress={onDismiss}
              >
                <Image isLocalSvg source={svgIcons.CLOSE} style={styles.close} />
              </TouchableOpacity>
              <Text type={titleType} textAlign="center" style={styles.title}>
                {title}
              </Text>
              <View style={styles.close} />
            </View>
            {title !== '' && <View style={styles.separator} />}
            <ErrorBoundary>{children}</ErrorBoundary>
          </Animated.View>
        </GestureDetector>
      </KeyboardAvoidingView>
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, overflow: 'hidden' },
  leaving: { pointerEvents: 'none' },
  /** What the keyboard leaves. */
  room: { flex: 1, justifyContent: 'flex-end', pointerEvents: 'box-none' },
  sheet: {
    flexShrink: 1,
    backgroundColor: Colors.uiColor1,
    borderTopLeftRadius: borderRadius.sm,
    borderTopRightRadius: borderRadius.sm,
  },
  header: { ...containerStyles.centerSpacedRowContainer, padding: spacing.lg },
  title: { flex: 1, marginHorizontal: spacing['2xs'] },
  close: { width: 16, height: 16, tintColor: Colors.textColor1 },
  separator: { height: 1, backgroundColor: Colors.uiColor10, marginBottom: spacing.lg },
});
