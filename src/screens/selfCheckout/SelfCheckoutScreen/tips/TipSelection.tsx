import { StyleSheet, View } from 'react-native';

import { svgIcons } from '@/assets/svgIcons';
import { RoundIconButton } from '@/components/RoundIconButton';
import { Text } from '@/components/Text';
import { testIds } from '@/components/testIds';
import { Colors, containerStyles, spacing } from '@/components/tokens';
import type { SplitTips } from '@/data/records/payment';
import { go } from '@/navigation/go';
import { SET_SERVICE_TIP_SCREEN } from '@/navigation/routes';
import { formatPrice } from '@/text/prices';
import { strings } from '@/text/strings';

import { presetTips, TIP_STEP } from '../../tipRules';

import { TipCell } from './TipCell';
import type { Tips } from './useTips';

const texts = strings.CHECKOUT;

interface TipSelectionProps {
  selectedTip: number;
  serviceCost: number;
  splitTips?: SplitTips;
  /** Of the boxes. The split of a tip that is already there can still be changed. */
  disabled: boolean;
  tips: Tips;
}

export function TipSelection({ selectedTip, serviceCost, splitTips, disabled, tips }: TipSelectionProps) {
  const presets = presetTips(serviceCost);
  const isOther = presets.every(({ amount }) => amount !== selectedTip);
  return (
    <View
      testID={testIds.CHECKOUT.colorServiceTipSection}
      accessibilityLabel={texts.colorServiceTipSection}
      accessibilityHint={texts.colorServiceTipSection}
      style={styles.section}
    >
      <Text type="H2" role="heading">
        {texts.tipTitle}
      </Text>
      <View style={styles.boxes}>
        {presets.map((preset) => (
          <TipCell
            key={preset.percentage}
            tip={preset}
            selected={preset.amount === selectedTip}
            disabled={disabled}
            onButtonPress={() => tips.setTip(preset.amount)}
          />
        ))}
        <TipCell
          tip={isOther ? { amount: selectedTip } : undefined}
          selected={isOther}
          disabled={disabled}
          onButtonPress={() => go(SET_SERVICE_TIP_SCREEN, { selectedTip, onAmountSelect: tips.setTip })}
        />
      </View>
      {disabled && (
        <Text type="P2" color={Colors.textColor4}>
          {texts.tipDisabledHint}
        </Text>
      )}
      {selectedTip !== 0 &&
        splitTips?.map((entry) => <ShareStepper key={entry.agentId} entry={entry} tips={tips} />)}
    </View>
  );
}

function ShareStepper({ entry: { type, name }, tips }: { entry: SplitTips[number]; tips: Tips }) {
  const agent = type === 'assistant' ? 'assistant' : 'colorist';
  const id = strings.formatString(testIds.CHECKOUT.serviceTip, type);
  return (
    <View testID={id} accessibilityLabel={id} accessibilityHint={id} style={styles.share}>
      <Text type="H3" style={styles.agent}>
        {strings.formatString(texts.tipColoristInfo, type, name).toUpperCase()}
      </Text>
      <View style={styles.stepper}>
        <RoundIconButton
          icon={svgIcons.MINUS}
          accessibilityLabel={strings.formatString(texts.lessTip, name)}
          disabled={tips.shares[agent] === 0}
          onPress={() => tips.step(agent, -TIP_STEP)}
        />
        <Text type="H2">{formatPrice(tips.shares[agent])}</Text>
        <RoundIconButton
          icon={svgIcons.PLUS}
          accessibilityLabel={strings.formatString(texts.moreTip, name)}
          onPress={() => tips.step(agent, TIP_STEP)}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: spacing.lg },
  boxes: { ...containerStyles.spacedRowContainer, gap: spacing['2xs'] },
  share: containerStyles.centerSpacedRowContainer,
  agent: { flex: 1 },
  stepper: { ...containerStyles.centerSpacedRowContainer, width: 150 },
});
