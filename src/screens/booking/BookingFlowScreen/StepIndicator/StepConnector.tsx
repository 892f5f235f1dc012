import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';

import { Colors } from '@/components/tokens';

import { STEP_CONNECTOR_HEIGHT, STEP_VIEW_SIZE } from './sizes';
import { useTiming } from './useTiming';

/** Runs behind the rings, from the middle of the first to the middle of the last. */
export function StepConnector({ currentStep, stepsCount }: { currentStep: number; stepsCount: number }) {
  const share = useTiming(currentStep / Math.max(stepsCount - 1, 1));
  const progress = useAnimatedStyle(() => ({ width: `${100 * share.get()}%` }));
  return (
    <View style={styles.line}>
      <Animated.View style={[styles.progress, progress]} />
    </View>
  );
}

const styles = StyleSheet.create({
  line: {
    position: 'absolute',
    left: STEP_VIEW_SIZE / 2,
    right: STEP_VIEW_SIZE / 2,
    top: (STEP_VIEW_SIZE - STEP_CONNECTOR_HEIGHT) / 2,
    backgroundColor: Colors.uiColor5,
  },
  progress: { height: STEP_CONNECTOR_HEIGHT, backgroundColor: Colors.ctaColor1 },
});
