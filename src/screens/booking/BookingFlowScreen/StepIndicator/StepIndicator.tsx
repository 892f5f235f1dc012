import { StyleSheet, View } from 'react-native';

import { Colors, spacing } from '@/components/tokens';

import { StepConnector } from './StepConnector';
import { StepView } from './StepView';

interface StepIndicatorProps {
  steps: { title: string; isDisabled: boolean }[];
  currentStep: number;
  onStepTap: (index: number) => void;
}

/** Numbered rings on a line that fills up to the current one. */
export function StepIndicator({ steps, currentStep, onStepTap }: StepIndicatorProps) {
  if (!steps.length) return null;
  return (
    <View style={styles.indicator}>
      <View style={styles.steps}>
        <StepConnector currentStep={currentStep} stepsCount={steps.length} />
        {steps.map((step, index) => (
          <StepView
            key={step.title}
            {...step}
            index={index}
            currentStep={currentStep}
            onTap={() => onStepTap(index)}
          />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  indicator: {
    paddingHorizontal: spacing['4xl'],
    paddingVertical: spacing.xs,
    borderBottomWidth: 1,
    borderBottomColor: Colors.uiColor4,
  },
  steps: { flexDirection: 'row', justifyContent: 'space-between' },
});
