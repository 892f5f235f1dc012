import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/Text';
import { spacing } from '@/components/tokens';

import { Pill } from './Pill';

interface PillMultiSelectProps<Value extends string | number> {
  /** Comes back with every press, so that one handler can serve several groups. */
  id: string;
  title: string;
  options: { text: string; value: Value; selected?: boolean }[];
  onOptionPress: (id: string, value: Value) => void;
}

export const PillMultiSelect = <Value extends string | number>({
  id,
  title,
  options,
  onOptionPress,
}: PillMultiSelectProps<Value>) => (
  <View style={styles.group}>
    <Text type="H3" style={styles.title}>
      {title}
    </Text>
    <View style={styles.pills}>
      {options.map(({ text, value, selected }) => (
        <Pill key={value} text={text} selected={selected} onPress={() => onOptionPress(id, value)} />
      ))}
    </View>
  </View>
);

const styles = StyleSheet.create({
  group: { marginBottom: 15 },
  title: { textTransform: 'uppercase' },
  pills: { flexDirection: 'row', flexWrap: 'wrap', columnGap: spacing['2xs'] },
});
