import { StyleSheet, View } from 'react-native';
import { useDerivedValue } from 'react-native-reanimated';

import { ReanimatedText } from '@/components/ReanimatedText';
import { Text } from '@/components/Text';

import { amountText } from './loyalty';
import { useCountUp } from './useCountUp';

/** Dollars that count up behind a raised sign. */
export function TextWithCurrency({ value, type }: { value: number; type: 'H1' | 'P3_B' }) {
  const count = useCountUp(value);
  // Whole dollars count without cents, so that the digits never need more room than they do in the end.
  const text = useDerivedValue(() =>
    amountText(Number.isInteger(value) ? Math.round(count.get()) : count.get()),
  );
  return (
    <View accessible role="img" aria-label={`$${amountText(value)}`} style={styles.amount}>
      <Text type={type} style={signs[type]}>
        $
      </Text>
      <View>
        {/* Holds the room, so that nothing beside the amount moves while it counts. */}
        <Text type={type} style={styles.room}>
          {amountText(value).replace(/\d/g, '0')}
        </Text>
        <ReanimatedText type={type} text={text} style={styles.digits} />
      </View>
    </View>
  );
}

const signs = StyleSheet.create({
  H1: { fontSize: 22, lineHeight: 30 },
  P3_B: { fontSize: 10, lineHeight: 20 },
});

const styles = StyleSheet.create({
  amount: { flexDirection: 'row' },
  room: { opacity: 0, fontVariant: ['tabular-nums'] },
  digits: { position: 'absolute', left: 0, right: -8, fontVariant: ['tabular-nums'] },
});
