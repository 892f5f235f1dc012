/*
 * Fills the place of the product list with an icon, a heading and a line of detail when there is
 * nothing to recommend; RecommendedProductList gives it to its FlatList as the ListEmptyComponent,
 * so it takes no props.
 */
import { StyleSheet, View } from 'react-native';

import { BigShopIcon } from '@/assets/icons';
import { Image } from '@/components/Image';
import { Text } from '@/components/Text';
import { Colors, containerStyles, spacing } from '@/components/tokens';
import { strings } from '@/text/strings';

const texts = strings.RECOMMENDED;

export const FeaturedProductEmptyState = () => (
  <View style={styles.column}>
    <Image isLocalSvg source={BigShopIcon} style={styles.icon} />
    <Text type="H2" textAlign="center">
      {texts.emptyFeatured}
    </Text>
    <Text textAlign="center">{texts.emptyFeaturedDetail}</Text>
  </View>
);

const styles = StyleSheet.create({
  column: { ...containerStyles.loaderContainer, padding: spacing['2xl'], gap: spacing.lg },
  icon: { width: 64, height: 64, tintColor: Colors.textColor1 },
});
