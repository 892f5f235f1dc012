/*
 * Shows a horizontal row of products, taken from a personalisation campaign if it has any and
 * otherwise from the caller. Those not for sale are filtered out, and with none left nothing is
 * drawn. A press goes to the caller's handler or else opens the product's page, after telling the
 * campaign when the product came from it. Mounting also dispatches the request for
 * recommendations, whose result is not read here: callers pass their products in.
 */
import { StackActions, useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import { Text } from '@/components/Text';
import { testIds } from '@/components/testIds';
import { DEFAULT_HORIZONTAL_SEPARATION, spacing } from '@/components/tokens';
import { getRecommendedForYou } from '@/data/requests/appointment';
import { useAppDispatch } from '@/data/store/hooks';
import { useDYEngage, useDYProductRecommendations } from '@/integrations/personalisation';
import { PDP_SCREEN } from '@/navigation/routes';
import { isForSale } from '@/text/forSale';

import type { RecommendedItem, TileOptions } from './Recommendation';
import { Recommendation } from './Recommendation';

interface RecommendedForYouProps<Item> extends TileOptions {
  /**
   * Also names the list for screen readers.
   */
  title?: string;
  recommendations: Item[] | undefined;
  /** In place of opening the product's page. */
  handlePress?: (recommendation: Item) => void;
  /** The campaign whose products, if it has any, are shown instead. */
  dyProductSelector?: string;
}

/** A row of product tiles, as wide as the screen: it brings its own side margins. */
export function RecommendedForYou<Item extends RecommendedItem>({
  title,
  recommendations = [],
  handlePress,
  dyProductSelector = '',
  ...tileOptions
}: RecommendedForYouProps<Item>) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const { engageDYMutation } = useDYEngage();
  // Called without a campaign too, since hooks must run in the same order on each render.
  // `isPersonalised` then ignores the outcome.
  const { dyProductRecommendations } = useDYProductRecommendations({ selector: dyProductSelector });

  // Asks once on mounting and resets the request on unmounting, even if the row draws nothing or
  // shows a campaign's products.
  useEffect(() => {
    dispatch(getRecommendedForYou());
    return () => void dispatch(getRecommendedForYou.reset());
  }, [dispatch]);

  // Decided before the filter for sale: a campaign with three products, none of them for sale,
  // hides the row and does not fall back to `recommendations`.
  const isPersonalised = Boolean(dyProductSelector) && dyProductRecommendations.length > 0;
  const offered: RecommendedItem[] = isPersonalised ? dyProductRecommendations : recommendations;
  const items = offered.filter(isForSale);
  // Has to stay below the hooks, or their number would change once products arrive.
  if (!items.length) return null;

  // The caller's handler comes first and replaces all the rest, including the focus check and the
  // report to the campaign.
  const open = (item: RecommendedItem) => {
    if (handlePress) return handlePress(item as Item);
    // A second press comes while the new page slides in.
    if (!navigation.isFocused()) return;
    if (isPersonalised) engageDYMutation({ slotId: item.slotId });
    // Pushed, since `go` would return to the product page that is open.
    navigation.dispatch(StackActions.push(PDP_SCREEN, { code: item.code, fromRecommendations: true }));
  };

  // Tiles are keyed by their place because `code` is optional and could not serve as a key for
  // each item.
  return (
    <View style={styles.block}>
      {!!title && (
        <Text type="H2" role="heading" style={styles.title}>
          {title}
        </Text>
      )}
      <FlatList
        horizontal
        showsHorizontalScrollIndicator={false}
        testID={testIds.ONGOING_APPOINTMENT_SCREEN.recommendedForYourSection}
        accessibilityLabel={title}
        contentContainerStyle={styles.row}
        data={items}
        keyExtractor={(_, index) => String(index)}
        renderItem={({ item }) => (
          <Recommendation {...tileOptions} recommendation={item} onPress={() => open(item)} />
        )}
      />
    </View>
  );
}

/**
 * The row's side margin is padding inside the scrolled content, so tiles slide to the screen's
 * edge and are not cut off at the margin.
 */
const styles = StyleSheet.create({
  block: { width: '100%', paddingVertical: spacing['2xl'] },
  title: { marginHorizontal: DEFAULT_HORIZONTAL_SEPARATION, marginBottom: spacing.lg },
  row: { gap: spacing['2xs'], paddingHorizontal: DEFAULT_HORIZONTAL_SEPARATION },
});
