import { useRoute } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/Text';
import { Colors } from '@/components/tokens';

/** Stands in for a screen that is still to come. */
export function Placeholder() {
  const { name, params } = useRoute();
  return (
    <View style={styles.page} testID="placeholder">
      <Text type="H2_B">{name}</Text>
      <Text>{JSON.stringify(params ?? {}, null, 1)}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 16,
    backgroundColor: Colors.uiColor11,
  },
});
