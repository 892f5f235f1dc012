/*
 * Centres a heading and an optional second line vertically in the space they get. An empty
 * subtitle is left out altogether, so its margin doesn't push the title up.
 */
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/Text';

export function HeaderTitle({ title, subtitle = '' }: { title: string; subtitle?: string }) {
  return (
    <View style={styles.container}>
      <Text type="H2" role="heading" textAlign="center" style={styles.title}>
        {title}
      </Text>
      {subtitle !== '' && (
        <Text type="P2" textAlign="center" style={styles.line}>
          {subtitle}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  container: { flex: 1, justifyContent: 'center' },
  line: { marginTop: 3 },
  title: { marginTop: 3, textTransform: 'uppercase' },
});
