import { StyleSheet, View } from 'react-native';

import { Colors, spacing } from '@/components/tokens';

export const DashedDivider = () => <View style={styles.divider} />;

const styles = StyleSheet.create({
  divider: {
    width: '100%',
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: Colors.uiColor10,
    marginTop: spacing.lg,
    marginBottom: spacing['2xs'],
  },
});
