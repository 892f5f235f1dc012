import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/Button';
import { Text } from '@/components/Text';
import { Colors, containerStyles, spacing } from '@/components/tokens';

import { dashboardSelectors } from './dashboardSelectors';

type ScreenSectionProps = PropsWithChildren<{
  title: string;
  subtitle?: string;
  /** For content that goes from edge to edge. */
  noContentPadding?: boolean;
  showHeaderButton?: boolean;
  headerButtonText?: string;
  onHeaderButtonPress?: () => void;
}>;

export function ScreenSection({
  title,
  subtitle = '',
  noContentPadding = false,
  showHeaderButton = false,
  headerButtonText = '',
  onHeaderButtonPress = () => {},
  children,
}: ScreenSectionProps) {
  return (
    <View>
      <View style={styles.header} testID={dashboardSelectors.DASHBOARD_SECTIONS}>
        <View style={styles.titles}>
          <Text type="H4_KAPRA" role="heading">
            {title}
          </Text>
          {subtitle !== '' && <Text>{subtitle}</Text>}
        </View>
        {showHeaderButton && headerButtonText !== '' && (
          <Button
            inverseStyle
            noBorders
            title={headerButtonText}
            textType="H2"
            style={styles.link}
            textStyle={styles.linkText}
            onPress={onHeaderButtonPress}
          />
        )}
      </View>
      <View style={!noContentPadding && styles.content}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  header: {
    ...containerStyles.centerSpacedRowContainer,
    paddingHorizontal: spacing.lg,
    paddingBottom: spacing.lg,
  },
  titles: { flexShrink: 1 },
  // In line with the title and the section's edge.
  link: { marginTop: 0, paddingHorizontal: 0 },
  linkText: { color: Colors.ctaColor1, margin: 0 },
  content: { paddingHorizontal: spacing.lg },
});
