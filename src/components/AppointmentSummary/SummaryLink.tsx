/*
 * Draws a text in the call-to-action color as a button, with the touch area that the shared
 * summary styles give it.
 */
import { Text } from '@/components/Text';
import { TouchableOpacity } from '@/components/TouchableOpacity';
import { Colors } from '@/components/tokens';

import { summaryStyles } from './styles';

export const SummaryLink = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <TouchableOpacity role="button" onPress={onPress} style={summaryStyles.link}>
    <Text type="H3" color={Colors.ctaColor1}>
      {text}
    </Text>
  </TouchableOpacity>
);
