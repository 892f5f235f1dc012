/*
 * Lets the customer choose a sort order and tick the answers by which reviews are filtered. Both
 * choices start from the review state in the store and then live here as drafts; the apply button
 * dispatches the two together and goes back, while closing the screen drops them. The groups and
 * their pills are drawn from the filters object itself, so its keys decide what can be chosen.
 */
import { useMemo, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useSelector } from 'react-redux';

import { Button } from '@/components/Button';
import { Dropdown } from '@/components/Dropdown';
import { Footer } from '@/components/Footer';
import { CloseButton, HeaderButton } from '@/components/Header';
import { PillMultiSelect } from '@/components/PillMultiSelect';
import { Colors, spacing } from '@/components/tokens';
import type { ReviewFilters, ShownProduct } from '@/data/requests/product';
import { setReviewSortAndFilters } from '@/data/requests/product';
import { useAppDispatch } from '@/data/store/hooks';
import type { RootState } from '@/data/store/state';
import { goBack } from '@/navigation/go';
import type { ScreenProps } from '@/navigation/parameters';
import { FILTER_REVIEWS_SCREEN } from '@/navigation/routes';
import { useSetNavigationOptions } from '@/navigation/useSetNavigationOptions';
import { SORT_OPTIONS, sortByTypes } from '@/text/productConstants';
import { strings } from '@/text/strings';
import { startCase } from '@/text/words';

import { useReviewedProduct } from '../reviews/useReviewedProduct';

const texts = strings.FILTER_REVIEWS_SCREEN;

/**
 * Keeps the keys and sets each to false: { 4: 10, 5: 32 } becomes { 4: false, 5: false }. A
 * missing group gives an empty object, which the screen then leaves out.
 */
const unticked = (answers: object = {}) =>
  Object.fromEntries(Object.keys(answers).map((answer) => [answer, false]));

/**
 * The product's hair_type is called hair_types among the filters; the other three groups have the
 * same name on both sides.
 */
const noFilters = (given?: ShownProduct['reviewInfo']): ReviewFilters => ({
  rating: unticked(given?.rating),
  hair_types: unticked(given?.hair_type),
  gray_amount: unticked(given?.gray_amount),
  age_range: unticked(given?.age_range),
});

/** Ages keep their "-" and "+", without which they are just numbers. */
const pillText = (group: string, answer: string) =>
  ({ rating: `${answer} ${texts.stars}`, age_range: answer })[group] ?? startCase(answer);

/** Nothing that is chosen here counts before "APPLY". */
export function FilterReviewsScreen({ navigation }: ScreenProps<typeof FILTER_REVIEWS_SCREEN>) {
  const dispatch = useAppDispatch();
  const { bottom } = useSafeAreaInsets();
  const reviewInfo = useReviewedProduct()?.reviewInfo;
  const { sortReviewsBy = sortByTypes.NEWEST, reviewFilters } = useSelector(
    (state: RootState) => state.review,
  );
  const [sortBy, setSortBy] = useState(sortReviewsBy);
  // Read on the first render only, so later changes in the store leave the draft alone. Stored
  // filters win over the blank set made from the product's review info.
  const [filters, setFilters] = useState(reviewFilters ?? noFilters(reviewInfo));

  // The memo keeps the same options object while pills are ticked; it is made anew only when
  // something that clear reads has changed.
  useSetNavigationOptions(
    useMemo(() => {
      // Resets the drafts, not the store: all answers are unticked, and the order returns to the
      // stored one, or to NEWEST if none is stored.
      const clear = () => {
        setFilters(noFilters(reviewInfo));
        setSortBy(sortReviewsBy);
      };
      return {
        title: texts.title,
        headerLeft: () => <CloseButton onPress={goBack} />,
        headerRight: () => (
          <HeaderButton
            title={texts.clear}
            accessibilityHint={texts.clearHint}
            testID={texts.clear}
            onPress={clear}
          />
        ),
      };
    }, [reviewInfo, sortReviewsBy]),
  );

  const apply = () => {
    // A second press while the screen is already leaving finds it out of focus, so the choice is
    // dispatched once and goBack doesn't close a further screen.
    if (!navigation.isFocused()) return;
    dispatch(setReviewSortAndFilters({ sortBy, filters }));
    goBack();
  };

  // A press on a pill copies the filters with that one answer flipped: rating { 4: false, 5: true
  // } becomes { 4: true, 5: true } when 4 is pressed, and the other groups stay as they are.
  // Several answers of a group can be ticked at once.
  return (
    <View testID={FILTER_REVIEWS_SCREEN} style={styles.screen}>
      <ScrollView contentContainerStyle={styles.choices}>
        <Dropdown
          label={texts.sortBy}
          items={SORT_OPTIONS}
          value={sortBy}
          onChange={(order) => order && setSortBy(order)}
        />
        {Object.entries(filters).map(([group, answers]) =>
          Object.keys(answers).length ? (
            <PillMultiSelect
              key={group}
              id={group}
              title={startCase(group)}
              options={Object.entries(answers).map(([value, selected]) => ({
                value,
                selected,
                text: pillText(group, value),
              }))}
              onOptionPress={(_, answer) =>
                setFilters({ ...filters, [group]: { ...answers, [answer]: !answers[answer] } })
              }
            />
          ) : null,
        )}
      </ScrollView>
      <Footer style={{ paddingBottom: 26 + bottom }}>
        <Button large title={texts.apply} accessibilityHint={texts.applyHint} onPress={apply} />
      </Footer>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.uiColor11 },
  choices: { padding: spacing.lg, paddingTop: spacing['2xl'] },
});
