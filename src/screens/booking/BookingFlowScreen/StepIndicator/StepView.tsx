import { Pressable, StyleSheet, View } from 'react-native';
import Animated, {
  interpolateColor,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withSequence,
  withTiming,
} from 'react-native-reanimated';

import { svgIcons } from '@/assets/svgIcons';
import { Image } from '@/components/Image';
import { Text } from '@/components/Text';
import { animDuration } from '@/components/animations';
import { Colors, containerStyles, MAX_FONT_SCALING, spacing, textStyles } from '@/components/tokens';

import { STEP_VIEW_CONTENT_SIZE, STEP_VIEW_CONTENT_WRAPPER_SIZE, STEP_VIEW_SIZE } from './sizes';
import { useTiming } from './useTiming';

interface StepViewProps {
  index: number;
  currentStep: number;
  title: string;
  isDisabled: boolean;
  onTap: () => void;
}

const TITLE_COLORS = [Colors.uiColor5, Colors.ctaColor1];
const JIGGLE_OFFSET = 2;
const NUMBER_OF_JIGGLES = 5;

function jiggle() {
  const to = (offset: number) => withTiming(offset, { duration: animDuration.xShort });
  return withSequence(to(-JIGGLE_OFFSET), withRepeat(to(JIGGLE_OFFSET), NUMBER_OF_JIGGLES - 1, true), to(0));
}

/** Its ring fills when it is reached, and its number turns into a tick when it is passed. A disabled one only shakes. */
export function StepView({ index, currentStep, title, isDisabled, onTap }: StepViewProps) {
  const isReached = index <= currentStep;
  // It waits for the line to come near.
  const highlight = useTiming(Number(isReached), isReached ? animDuration.short : 0);
  const done = useTiming(Number(index < currentStep));
  const offset = useSharedValue(0);

  const shake = useAnimatedStyle(() => ({ transform: [{ translateX: offset.get() }] }));
  const fill = useAnimatedStyle(() => ({ width: STEP_VIEW_SIZE * highlight.get() }));
  const turn = useAnimatedStyle(() => ({ transform: [{ rotate: `${360 * done.get()}deg` }] }));
  const tick = useAnimatedStyle(() => ({ opacity: done.get() }));
  const number = useAnimatedStyle(() => ({ opacity: 1 - done.get() }));
  const titleColor = useAnimatedStyle(() => ({
    color: interpolateColor(highlight.get(), [0, 1], TITLE_COLORS),
  }));

  return (
    <Pressable
      role="button"
      aria-label={title}
      aria-current={index === currentStep ? 'step' : undefined}
      accessibilityState={{ selected: index === currentStep }}
      hitSlop={spacing.xs}
      onPress={() => (isDisabled ? offset.set(jiggle()) : onTap())}
    >
      <Animated.View style={[styles.step, shake]}>
        <View style={styles.ring}>
          <Animated.View style={[styles.ringFill, fill]} />
          <Animated.View style={[styles.disc, turn]}>
            <Animated.View style={[styles.layer, styles.tickLayer, tick]}>
              <Image isLocalSvg source={svgIcons.CHECK} style={styles.tick} />
            </Animated.View>
            <Animated.View style={[styles.layer, styles.numberLayer, number]}>
              <Text type="P3_B" color={Colors.ctaColor1}>
                {index + 1}
              </Text>
            </Animated.View>
          </Animated.View>
        </View>
        <View style={styles.titleBox}>
          <Animated.Text
            maxFontSizeMultiplier={MAX_FONT_SCALING}
            style={[textStyles.H3, styles.title, titleColor]}
          >
            {title}
          </Animated.Text>
        </View>
      </Animated.View>
    </Pressable>
  );
}

const circle = (size: number) =>
  ({ width: size, height: size, borderRadius: size / 2, overflow: 'hidden' }) as const;

const styles = StyleSheet.create({
  step: { width: STEP_VIEW_SIZE, alignItems: 'center', gap: spacing['3xs'] },
  ring: { ...circle(STEP_VIEW_SIZE), ...containerStyles.centerContainer, backgroundColor: Colors.uiColor5 },
  ringFill: { position: 'absolute', left: 0, top: 0, bottom: 0, backgroundColor: Colors.ctaColor1 },
  disc: circle(STEP_VIEW_CONTENT_WRAPPER_SIZE),
  layer: { ...StyleSheet.absoluteFill, ...containerStyles.centerContainer },
  tickLayer: { backgroundColor: Colors.ctaColor1 },
  numberLayer: { backgroundColor: Colors.uiColor1 },
  tick: { width: STEP_VIEW_CONTENT_SIZE, height: STEP_VIEW_CONTENT_SIZE, tintColor: Colors.uiColor1 },
  // Wider than its ring, without moving it off the line's end.
  titleBox: { width: 72 },
  title: { textAlign: 'center', textTransform: 'uppercase' },
});
