import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Colors, spacing } from '@/components/tokens';

/** The bar below a screen's content, with its main button. */
export function ScreenBottomSection({ children }: PropsWithChildren) {
  const { bottom } = useSafeAreaInsets();
  return <View style={[styles.section, { paddingBottom: bottom || spacing.lg }]}>{children}</View>;
}

const styles = StyleSheet.create({
  section: {
    width: '100%',
    backgroundColor: Colors.uiColor1,
    borderTopWidth: 1,
    borderColor: Colors.uiColor5,
    paddingHorizontal: spacing.lg,
    paddingTop: spacing.lg,
    gap: spacing.lg,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
