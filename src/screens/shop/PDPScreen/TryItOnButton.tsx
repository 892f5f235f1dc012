/*
 * Draws the round try-on button and reports a press before passing it on. Whether the button
 * belongs on the page is for the caller to decide.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet } from 'react-native';

import { Text } from '@/components/Text';
import { TouchableOpacity } from '@/components/TouchableOpacity';
import { ColorAlpha, Colors, containerStyles, spacing } from '@/components/tokens';
import { useAnalytics } from '@/integrations/analytics';
import { productTypes } from '@/text/constants';
import { strings } from '@/text/strings';

interface TryItOnButtonProps {
  product: { product_type: string };
  onTap: () => void;
  /**
   * Applied after the circle's own style, so the caller can position the button and override its
   * looks.
   */
  style?: StyleProp<ViewStyle>;
}

export function TryItOnButton({ product, onTap, style }: TryItOnButtonProps) {
  const { trackEvent } = useAnalytics();
  const press = () => {
    // Only GLINTLY has an event sent from here; the tap goes on to the caller for every product
    // type.
    if (product.product_type === productTypes.GLINTLY) trackEvent({ eventName: 'GLINTLY_TRY_IT_ON_CLICKED' });
    onTap();
  };
  return (
    <TouchableOpacity role="button" style={[styles.circle, style]} onPress={press}>
      <Text type="P2_B" color={Colors.uiColor1} textAlign="center">
        {strings.TRY_IT_ON.buttonTitle}
      </Text>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  circle: {
    ...containerStyles.centerContainer,
    width: 70,
    height: 70,
    padding: spacing['2xs'],
    borderRadius: 35,
    borderWidth: 3,
    borderColor: `${Colors.uiColor4}${ColorAlpha[90]}`,
    backgroundColor: Colors.brandColor1,
  },
});
