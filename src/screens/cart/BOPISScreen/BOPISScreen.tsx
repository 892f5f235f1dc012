/*
 * Lets the customer search salons by zip code, choose one and set it on the bag as the place of
 * pick-up. A search starts a request whose salons are read from the Redux store, and the list
 * shows once that request has succeeded. The chosen id is kept here because both the list and the
 * header's button need it. `useConfirmation` sends it and then leads on to the bag or the
 * checkout.
 */
import { useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import { HeaderButton } from '@/components/Header';
import { Loader } from '@/components/Loader';
import { Screen } from '@/components/Screen';
import { Text } from '@/components/Text';
import { useOutcomeToast } from '@/components/Toast';
import { Colors, navigationStyles, spacing } from '@/components/tokens';
import { updateCartLocation } from '@/data/requests/bag';
import { getBopisProductsAvailability } from '@/data/requests/shop';
import type { RootState } from '@/data/store/state';
import { useAction } from '@/data/store/useAction';
import { useOwnRequest } from '@/data/store/useOwnRequest';
import { go } from '@/navigation/go';
import type { ScreenProps } from '@/navigation/parameters';
import { BOPIS_SCREEN, CHECKOUT_WEBVIEW_SCREEN, SHOPPING_BAG_SCREEN } from '@/navigation/routes';
import { useSetNavigationOptions } from '@/navigation/useSetNavigationOptions';
import { strings } from '@/text/strings';

import { CollapsableSection } from './CollapsableSection';
import { SalonChoices } from './SalonChoices';
import { SearchByZipCodeInput } from './SearchByZipCodeInput';

const texts = strings.BOPIS_SCREEN;

/** Where an order will be picked up. */
export function BOPISScreen(props: ScreenProps<typeof BOPIS_SCREEN>) {
  // Undefined until a salon is chosen, which keeps the header's button disabled.
  const [chosenId, setChosenId] = useState<number>();
  /** A new one each time, so that the same zip code can be tried again. */
  const [search, setSearch] = useState<{ zipCode: string }>();
  // The memo ties one request object to one search, so a mere re-render does not make another.
  // Before the first search there is none.
  const { status } = useOwnRequest(useMemo(() => search && getBopisProductsAvailability(search), [search]));
  // The store may hold something other than a list, hence the `Array.isArray` test below. Its
  // content is shown only after a search on this screen has succeeded.
  const salons = useSelector((state: RootState) => state.shop.BOPIS);
  const isConfirming = useConfirmation(props, chosenId);

  return (
    <>
      {isConfirming && <Loader fullScreen />}
      <Screen screenId={BOPIS_SCREEN} isScrollView style={isConfirming && styles.hidden}>
        <View style={styles.content}>
          <CollapsableSection title={texts.howItWorksLabel}>
            <Text type="P3_SLH">{texts.howItWorksStep1}</Text>
            <Text type="P3_SLH">{texts.howItWorksStep2}</Text>
          </CollapsableSection>
          <View style={styles.divider} />
          <SearchByZipCodeInput onSearch={(zipCode) => setSearch({ zipCode })} />
          {search && status === 'LOADING' && <Loader />}
          {search && status === 'SUCCESS' && (
            <SalonChoices
              salons={Array.isArray(salons) ? salons : []}
              zipCode={search.zipCode}
              chosenId={chosenId}
              onChoose={setChosenId}
            />
          )}
        </View>
      </Screen>
    </>
  );
}

/** The header, whose button sets the salon on the bag and leads on. Tells whether that is under way. */
function useConfirmation({ route, navigation }: ScreenProps<typeof BOPIS_SCREEN>, chosenId?: number) {
  const { run, isRunning } = useAction(updateCartLocation);
  const tell = useOutcomeToast();

  const confirm = async () => {
    // The order counts: no request without a salon, no step onward after a failure, and none if
    // the customer has left the screen meanwhile. The outcome is told even then.
    if (chosenId === undefined || !tell(await run(chosenId)) || !navigation.isFocused()) return;
    // Whoever came from the bag goes back to it, anyone else on to the checkout.
    if (route.params?.fromShoppingBag) go(SHOPPING_BAG_SCREEN);
    else go(CHECKOUT_WEBVIEW_SCREEN);
  };
  // Built anew on each render, so that the button's `confirm` knows the latest `chosenId`.
  useSetNavigationOptions({
    title: texts.title,
    headerStyle: [navigationStyles.headerStyle, styles.header],
    headerRight: () => (
      <HeaderButton
        title={strings.CONFIRM}
        accessibilityHint={strings.CONFIRM}
        disabled={chosenId === undefined}
        onPress={confirm}
      />
    ),
  });
  // The screen hides its content and shows the loader while this is true.
  return isRunning;
}

const styles = StyleSheet.create({
  header: { backgroundColor: Colors.uiColor11 },
  // Hidden, not gone: after a failure her search is still there.
  hidden: { display: 'none' },
  content: { padding: spacing.lg, gap: spacing.lg },
  divider: { height: 1, backgroundColor: Colors.uiColor5 },
});
