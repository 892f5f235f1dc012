import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import { VariantSelector } from '@/components/VariantSelector';
import { Colors, spacing } from '@/components/tokens';
import { userDataSelector } from '@/data/selectors/session';
import { strings } from '@/text/strings';

import { AnswerQuizCTA } from './AnswerQuizCTA';
import { Why } from './Why';
import type { Recommendations, SelectorItem, Shade } from './useItems';
import { useItems } from './useItems';

interface RecommendationSelectorProps {
  /** By reason; or the variants of a gift, which are shown as they are. */
  recommendations: Recommendations | SelectorItem[];
  isColorKit: boolean;
  /** The product that the page was opened with. */
  originalProduct: Shade;
  selected: { id: number };
  onPress: (item: SelectorItem) => void;
  showQuizCTA?: boolean;
  /** No shades until the quiz was answered. */
  hideVariantsSelector?: boolean;
}

/** The shades or variants to choose among, and the way to find the right one. */
export function RecommendationSelector({
  recommendations,
  isColorKit,
  originalProduct,
  selected,
  onPress,
  showQuizCTA = true,
  hideVariantsSelector = false,
}: RecommendationSelectorProps) {
  const { isQuizComplete } = useSelector(userDataSelector);
  const isFreeGift = Array.isArray(recommendations);
  const built = useItems(isFreeGift ? {} : recommendations, selected, originalProduct, onPress, isColorKit);
  const items = isFreeGift ? recommendations : built.items;

  const isQuizOffered = showQuizCTA && !isQuizComplete;
  const isRowShown = items.length > 0 && !(hideVariantsSelector && isQuizOffered);
  return (
    <>
      {isQuizOffered && <AnswerQuizCTA />}
      {isRowShown && (
        <View style={[styles.row, isColorKit && styles.tinted]}>
          <VariantSelector
            items={items}
            title={isColorKit ? strings.PDP_SCREEN.recommendations.title : undefined}
            selected={selected}
            onPress={onPress}
          />
        </View>
      )}
      {isRowShown && isColorKit && <Why selectedItem={built.selectedItem} />}
    </>
  );
}

const styles = StyleSheet.create({
  row: { paddingVertical: spacing.lg },
  tinted: { backgroundColor: Colors.feedbackColor3, marginBottom: spacing.lg },
});
