import { StyleSheet } from 'react-native';

import { Text } from '@/components/Text';
import { TouchableOpacity } from '@/components/TouchableOpacity';
import { borderRadius, Colors, containerStyles, spacing } from '@/components/tokens';
import { chosen } from '@/platform/chosen';
import { strings } from '@/text/strings';

interface BoxButtonProps {
  title: string;
  caption?: string;
  selected: boolean;
  disabled: boolean;
  onTap: () => void;
}

interface TipCellProps extends Pick<BoxButtonProps, 'selected' | 'disabled'> {
  /** Without a percentage it is the box for an amount of one's own. */
  tip?: { percentage?: number; amount: number };
  onButtonPress: () => void;
}

export function TipCell({ tip, onButtonPress, ...state }: TipCellProps) {
  const { percentageValue, currencyValue } = strings.COMMON;
  return (
    <BoxButton
      {...state}
      title={tip?.percentage ? strings.formatString(percentageValue, tip.percentage) : strings.CHECKOUT.other}
      caption={tip && strings.formatString(currencyValue, tip.amount.toFixed(2))}
      onTap={onButtonPress}
    />
  );
}

function BoxButton({ title, caption, selected, disabled, onTap }: BoxButtonProps) {
  const ink = selected ? Colors.uiColor1 : Colors.textColor1;
  const color = disabled ? Colors.textColor3 : ink;
  return (
    <TouchableOpacity
      role="button"
      {...chosen(selected)}
      accessibilityHint={caption ? `${title}-${caption}` : title}
      disabled={disabled}
      style={[styles.box, selected && styles.selected, selected && disabled && styles.selectedDisabled]}
      onPress={onTap}
    >
      <Text type="P1_B" numberOfLines={1} color={color}>
        {title}
      </Text>
      {!!caption && (
        <Text type="P2" numberOfLines={1} color={color}>
          {caption}
        </Text>
      )}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  box: {
    ...containerStyles.centerContainer,
    // Narrower where four of them don't fit in a row.
    width: 80,
    flexShrink: 1,
    height: 96,
    gap: spacing['4xs'],
    borderWidth: 1,
    borderColor: Colors.uiColor6,
    borderRadius: borderRadius.sm,
  },
  selected: { borderWidth: 0, backgroundColor: Colors.brandColor1 },
  selectedDisabled: { backgroundColor: Colors.uiColor10 },
});
