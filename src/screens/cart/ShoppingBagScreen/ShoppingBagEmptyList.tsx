import { StyleSheet, View } from 'react-native';

import { BigShopIcon } from '@/assets/icons';
import { Button } from '@/components/Button';
import { Image } from '@/components/Image';
import { Text } from '@/components/Text';
import { Colors, containerStyles, spacing } from '@/components/tokens';
import { goBack } from '@/navigation/go';
import { strings } from '@/text/strings';

const texts = strings.SHOPPING_BAG.EMPTY;

export const ShoppingBagEmptyList = () => (
  <View style={styles.empty}>
    <Image isLocalSvg source={BigShopIcon} style={styles.bag} />
    <Text type="H2_B" textAlign="center">
      {texts.title}
    </Text>
    <Text textAlign="center">{texts.subtitle}</Text>
    <Button
      large
      title={texts.keepShoppingButton}
      accessibilityLabel={texts.keepShoppingButtonAccessibilityLabel}
      accessibilityHint={texts.keepShoppingButtonAccessibilityHint}
      onPress={goBack}
    />
  </View>
);

const styles = StyleSheet.create({
  empty: { ...containerStyles.loaderContainer, padding: spacing['2xl'], gap: spacing.lg },
  bag: { width: 64, height: 64, tintColor: Colors.textColor1 },
});
