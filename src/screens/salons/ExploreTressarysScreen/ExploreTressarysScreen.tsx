/*
 * Lists the salons in sections, with the waitlist form below them. The route's intent decides both
 * which filter the selectors get and which actions each salon offers. Two orders of the same
 * salons, by name and by distance, are read from the store and joined into the sections shown. The
 * request behind them is repeated when the customer pulls the list down or has just granted access
 * to her location.
 */
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import { usePermissionModal } from '@/components/PermissionModal';
import { Screen } from '@/components/Screen';
import { Colors, spacing } from '@/components/tokens';
import { getTressarys } from '@/data/requests/salon';
import {
  alphabeticallyOrderedTressarysSelector,
  distanceOrderedTressarysSelector,
  LOCATION_FILTER,
} from '@/data/selectors/salon';
import type { RootState } from '@/data/store/state';
import { useOwnRequest } from '@/data/store/useOwnRequest';
import type { ScreenProps } from '@/navigation/parameters';
import type { PLENIVO_PRO_PLUS_LOCATION_SELECT_SCREEN } from '@/navigation/routes';
import { EXPLORE_TRESSARYS_SCREEN } from '@/navigation/routes';
import { useSetNavigationOptions } from '@/navigation/useSetNavigationOptions';
import { RefreshControl } from '@/platform/RefreshControl';
import { strings } from '@/text/strings';

import { TressaryListItem } from './TressaryListItem';
import { WaitlistForm } from './WaitlistForm';
import { withClosestFirst } from './sections';
import { showOnMap, useSalonActions } from './useSalonActions';

const EXPLORATION_INTENTS = { VIEW_DETAILS: 'viewDetails', SELECT_TRS: 'selectTRS' } as const;

/**
 * This and the request are built once, outside the component, so each render hands the hooks the
 * same objects.
 */
const HEADER = { headerTitle: strings.EXPLORE_TRESSARYS_SCREEN.title };
const SALONS = getTressarys();

/** The salons by region: to choose one, or to look at them and book. */
export function ExploreTressarysScreen({
  route,
}: ScreenProps<typeof PLENIVO_PRO_PLUS_LOCATION_SELECT_SCREEN>) {
  // Without parameters the screen is for looking around and doesn't ask for the location.
  const { intent = EXPLORATION_INTENTS.VIEW_DETAILS, fromGetStarted = false } = route.params ?? {};
  const isSelecting = intent === EXPLORATION_INTENTS.SELECT_TRS;
  // Choosing narrows both lists to the booking filter; looking around passes no filter at all.
  // Both selectors need the same one, as their results end up in one list.
  const filter = isSelecting ? LOCATION_FILTER.BOOKING : undefined;
  const byName = useSelector((state: RootState) => alphabeticallyOrderedTressarysSelector(state, filter));
  const byDistance = useSelector((state: RootState) => distanceOrderedTressarysSelector(state, filter));
  const { status, retry } = useOwnRequest(SALONS);
  const { selecting, exploring } = useSalonActions();
  useSetNavigationOptions(HEADER);
  // A retry after the permission is granted gives the list a chance to use the location.
  useAskForLocation(fromGetStarted, retry);

  return (
    <Screen
      isScrollView
      screenId={EXPLORE_TRESSARYS_SCREEN}
      scrollViewProps={{ style: styles.list }}
      refreshControl={<RefreshControl refreshing={status === 'LOADING'} onRefresh={retry} />}
    >
      {withClosestFirst(byName, byDistance).map((section) => (
        <View key={section.title} style={styles.section}>
          <TressaryListItem
            item={section}
            actions={isSelecting ? selecting : exploring}
            onPress={showOnMap}
          />
        </View>
      ))}
      <WaitlistForm />
    </Screen>
  );
}

/**
 * Asks only if the permission isn't there yet. In that case alone onGranted may follow, and a
 * refusal changes nothing.
 */
function useAskForLocation(isWanted: boolean, onGranted: () => void) {
  const { checkPermission, requestPermission } = usePermissionModal();
  // An effect event sees the latest onGranted without being a dependency, so a new retry function
  // doesn't make the effect ask again.
  const ask = useEffectEvent(async () => {
    if (await checkPermission('GEOLOCATION')) return;
    requestPermission('GEOLOCATION', 'tressary', (isGranted) => isGranted && onGranted());
  });
  useEffect(() => {
    if (isWanted) ask();
  }, [isWanted]);
}

const styles = StyleSheet.create({
  list: { flex: 1, backgroundColor: Colors.uiColor1 },
  section: {
    paddingHorizontal: spacing.lg,
    borderBottomWidth: spacing['2xs'],
    borderColor: Colors.uiColor11,
  },
});
