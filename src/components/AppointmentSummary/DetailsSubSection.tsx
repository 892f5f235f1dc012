import { memo } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/Text';
import { Colors, spacing, textStyles } from '@/components/tokens';

import { summaryStyles } from './styles';

interface DetailsSubSectionProps {
  detailLabel?: string;
  firstRowData?: string | null;
  secondRowData?: string | null;
  containerStyle?: StyleProp<ViewStyle>;
  /** The second row is a grey aside, not a capitalised detail. */
  useAlternativeRows?: boolean;
  showSeparationLine?: boolean;
}

/** One column of an appointment's facts: a label above one or two rows. */
export const DetailsSubSection = memo(function DetailsSubSection({
  detailLabel = '',
  firstRowData,
  secondRowData,
  containerStyle,
  useAlternativeRows = false,
  showSeparationLine = false,
}: DetailsSubSectionProps) {
  return (
    <View style={containerStyle}>
      <Text type="P3_B" style={[summaryStyles.label, styles.label]}>
        {detailLabel}
      </Text>
      <View style={[styles.rows, showSeparationLine && styles.separated]}>
        {!!firstRowData && <Text color={Colors.textColor2}>{firstRowData}</Text>}
        {!!secondRowData && (
          <Text type="P2" style={useAlternativeRows ? styles.aside : summaryStyles.upperCase}>
            {secondRowData}
          </Text>
        )}
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  // Also without a text, so that columns side by side line up.
  label: { minHeight: textStyles.P3_B.lineHeight },
  rows: { flexGrow: 1, justifyContent: 'center', gap: spacing['5xs'] },
  separated: { borderRightWidth: 1, borderRightColor: Colors.uiColor5, marginRight: spacing.lg },
  aside: { color: Colors.textColor3 },
});
