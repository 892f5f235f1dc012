import { StyleSheet, View } from 'react-native';

import { ReanimatedText } from '@/components/ReanimatedText';
import { Text } from '@/components/Text';
import { textStyles } from '@/components/tokens';

import { amountText } from './loyalty';
import { useCountUp } from './useCountUp';

type Size = 'H1' | 'P3_B';

const DIGIT_EM = 0.63;
const POINT_EM = 0.28;

/** Dollars that count up behind a raised sign. */
export function TextWithCurrency({ value, type }: { value: number; type: Size }) {
  const count = useCountUp(value);
  // Whole dollars count without cents, so that the digits never need more room than they do in the end.
  const text = (dollars: number) => {
    'worklet';
    return amountText(Number.isInteger(value) ? Math.round(dollars) : dollars);
  };
  return (
    <View accessible role="img" aria-label={`$${amountText(value)}`} style={styles.amount}>
      <Text type={type} style={signs[type]}>
        $
      </Text>
      <ReanimatedText
        type={type}
        motion={count}
        text={text}
        style={[styles.digits, roomFor(amountText(value), type)]}
      />
    </View>
  );
}

/** Held from the start, so that nothing beside the amount moves while it counts. */
function roomFor(amount: string, type: Size) {
  const { fontSize = 0, lineHeight } = textStyles[type];
  const ems = [...amount].reduce((sum, sign) => sum + (sign === '.' ? POINT_EM : DIGIT_EM), 0);
  return { minWidth: Math.ceil(ems * fontSize), minHeight: lineHeight };
}

const signs = StyleSheet.create({
  H1: { fontSize: 22, lineHeight: 30 },
  P3_B: { fontSize: 10, lineHeight: 20 },
});

const styles = StyleSheet.create({
  amount: { flexDirection: 'row' },
  digits: { fontVariant: ['tabular-nums'] },
});
