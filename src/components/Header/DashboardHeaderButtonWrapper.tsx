import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

import { cardShadow, Colors, containerStyles } from '@/components/tokens';

export const DASHBOARD_HEADER_BUTTON_WRAPPER_HEIGHT = 36;

/** The white shell of a button that floats over a page: a circle, or a pill as wide as its content. */
export const DashboardHeaderButtonWrapper = ({
  isCircle = false,
  children,
}: PropsWithChildren<{ isCircle?: boolean }>) => (
  <View style={[styles.shell, isCircle && styles.circle]}>{children}</View>
);

const styles = StyleSheet.create({
  shell: {
    ...cardShadow,
    ...containerStyles.centerContainer,
    height: DASHBOARD_HEADER_BUTTON_WRAPPER_HEIGHT,
    borderRadius: DASHBOARD_HEADER_BUTTON_WRAPPER_HEIGHT / 2,
    backgroundColor: Colors.uiColor1,
  },
  circle: { width: DASHBOARD_HEADER_BUTTON_WRAPPER_HEIGHT },
});
