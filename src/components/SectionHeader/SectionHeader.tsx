import { StyleSheet } from 'react-native';

import { Chevron } from '@/components/Chevron';
import { Text } from '@/components/Text';
import { TouchableOpacity } from '@/components/TouchableOpacity';
import { spacing } from '@/components/tokens';

interface SectionHeaderProps {
  title: string;
  collapsed?: boolean;
  onPress: () => void;
  testID?: string;
}

/** The title of a section that opens and closes. */
export function SectionHeader({ title, collapsed = false, onPress, testID }: SectionHeaderProps) {
  return (
    <TouchableOpacity
      role="button"
      aria-expanded={!collapsed}
      testID={testID}
      style={styles.row}
      onPress={() => onPress()}
    >
      <Text type="P1_B" style={styles.title}>
        {title.toUpperCase()}
      </Text>
      <Chevron direction={collapsed ? 'down' : 'up'} />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spacing.lg,
    paddingTop: 27,
    paddingBottom: 29,
    // The turned chevron is wider than its box.
    paddingRight: spacing['3xs'],
  },
  title: { flexShrink: 1 },
});
