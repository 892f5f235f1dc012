import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/Text';
import { Colors, spacing } from '@/components/tokens';
import { strings } from '@/text/strings';

/** Between the groups of ways to sign in. */
export const OrSeparator = () => (
  <View style={styles.row}>
    <View style={styles.line} />
    <Text type="P3_B" color={Colors.brandColor1}>
      {strings.AUTHENTICATION_SCREEN.LOGIN_VIEW.or}
    </Text>
    <View style={styles.line} />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm, marginVertical: spacing.md },
  line: { flex: 1, height: 1, backgroundColor: Colors.uiColor8 },
});
