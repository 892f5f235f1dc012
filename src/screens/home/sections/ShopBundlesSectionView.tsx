import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/Card';
import { Image } from '@/components/Image';
import { dashboardSelectors, ScreenSection } from '@/components/ScreenSection';
import { Text } from '@/components/Text';
import { TouchableOpacity } from '@/components/TouchableOpacity';
import { Colors, spacing } from '@/components/tokens';
import type { SectionData } from '@/data/records/dashboard';
import { useAnalytics } from '@/integrations/analytics';
import { go } from '@/navigation/go';
import { PDP_SCREEN } from '@/navigation/routes';
import { isForSale } from '@/text/forSale';
import { strings } from '@/text/strings';

import { CardRow } from './CardRow';

const ids = dashboardSelectors.SECTION_SHOP_BUNDLES;

export function ShopBundlesSectionView({ data }: { data: SectionData<'shop-bundles'> }) {
  const { trackEvent } = useAnalytics();
  const bundles = data.filter(({ code, product_type: type }) => isForSale({ code, type }));
  return (
    <ScreenSection {...strings.DASHBOARD_SHOP_BUNDLES_SECTION} noContentPadding>
      <CardRow testID={ids.flatlist}>
        {bundles.map(({ code, name, description, image_url }, index) => (
          <TouchableOpacity
            key={code}
            role="button"
            testID={ids.item + index}
            onPress={() => {
              trackEvent({ eventName: 'SHOP_BUNDLES_SECTION_VIEW_BUNDLE_TAP' });
              go(PDP_SCREEN, { code });
            }}
          >
            <Card style={styles.card}>
              <View style={styles.picture}>
                {!!image_url && (
                  <Image source={{ uri: image_url }} resizeMode="cover" style={styles.picture} />
                )}
              </View>
              <View testID={ids.textSection} style={styles.texts}>
                <Text type="H3" numberOfLines={2} style={styles.name}>
                  {name}
                </Text>
                <Text type="P2" numberOfLines={3}>
                  {description}
                </Text>
              </View>
            </Card>
          </TouchableOpacity>
        ))}
      </CardRow>
    </ScreenSection>
  );
}

const WIDTH = 230;

const styles = StyleSheet.create({
  // Longer texts need more: all become as high as the highest.
  card: { flexGrow: 1, width: WIDTH, minHeight: 280, padding: 0, overflow: 'hidden' },
  picture: { width: WIDTH, height: 168, backgroundColor: Colors.uiColor11 },
  texts: { gap: spacing['2xs'], padding: spacing.lg },
  name: { textTransform: 'uppercase' },
});
