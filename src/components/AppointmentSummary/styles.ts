import { StyleSheet } from 'react-native';

import { Colors, spacing } from '@/components/tokens';

export const summaryStyles = StyleSheet.create({
  upperCase: { textTransform: 'uppercase' },
  label: { textTransform: 'uppercase', color: Colors.textColor2 },
  /** High enough for a finger, without pushing its neighbours away. */
  link: { alignSelf: 'flex-start', paddingVertical: spacing.md, marginVertical: -spacing['3xs'] },
});
