import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/Text';
import { Colors, containerStyles } from '@/components/tokens';

interface CountBadgeProps {
  count: number | null;
  /** Where on the icon it sits. */
  style: StyleProp<ViewStyle>;
}

/** Says what the badge shows to who can't see it. */
export const labelWithCount = (label: string, count: number | null) => (count ? `${label}: ${count}` : label);

export function CountBadge({ count, style }: CountBadgeProps) {
  if (!count || count < 0) return null;
  return (
    <View style={[styles.badge, style]}>
      <Text type="LABEL" color={Colors.uiColor1}>
        {count}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  badge: {
    ...containerStyles.centerContainer,
    position: 'absolute',
    minWidth: 12,
    minHeight: 12,
    paddingHorizontal: 2,
    borderRadius: 12,
    backgroundColor: Colors.ctaColor1,
  },
});
