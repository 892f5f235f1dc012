/*
 * Decides what the home tab shows: a retry view, a loader or the page itself. The sections and the
 * header's content are asked for side by side, and the page opens once both are ready. Parts that
 * the first screen can do without come through `loadLaterParts`, and their state is handed down to
 * the content view. Small hooks around this keep the salon list fresh, refetch after a quiz and
 * show toasts, while `WhileInFront` keeps what depends on focus out of the page's own drawing.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useSelector } from 'react-redux';

import { Loader } from '@/components/Loader';
import { PlaceholderView } from '@/components/PlaceholderView';
import { Scaffold } from '@/components/Screen';
import { Colors } from '@/components/tokens';
import { useDashboardSections } from '@/data/queries/dashboard';
import { hasFailed } from '@/data/queries/typedQuery';
import { getTressarys } from '@/data/requests/salon';
import { defaultAddressSelector } from '@/data/selectors/account';
import { useAppDispatch } from '@/data/store/hooks';
import type { RootState } from '@/data/store/state';
import type { ScreenProps } from '@/navigation/parameters';
import { DASHBOARD_SCREEN } from '@/navigation/routes';
import { LightStatusBar } from '@/platform/LightStatusBar';
import { strings } from '@/text/strings';

import type { LaterParts } from '../laterParts';

import { DashboardScreenContentView } from './DashboardScreenContentView';
import { useHeaderContent } from './header/useHeaderContent';
import { usePaymentToast, useVideoConsultationToast } from './toasts';
import { useCheckInLink } from './useCheckInLink';
import { useLaterParts } from './useLaterParts';

type DashboardScreenProps = ScreenProps<typeof DASHBOARD_SCREEN> & {
  loadLaterParts: () => Promise<LaterParts>;
};

export function DashboardScreen({ loadLaterParts, ...screen }: DashboardScreenProps) {
  const query = useDashboardSections();
  const { data: sections, isFetching, refetch } = query;
  const header = useHeaderContent({ hasSections: Boolean(sections) });
  const later = useLaterParts(loadLaterParts);
  // The check-in modal is itself one of the later parts, so the hook is given their `retry`. The
  // modal is drawn below once both the link and the parts are there, and its key gives another
  // location a new modal with fresh state.
  const checkIn = useCheckInLink(screen, later.retry);
  const { top } = useSafeAreaInsets();
  useSalonList();
  useQuizResults(refetch);
  useVideoConsultationToast(screen);

  // The failure is checked first. After that the loader stays until sections and header are both
  // ready, whichever comes last.
  return (
    <Scaffold screenId={DASHBOARD_SCREEN}>
      {hasFailed(query) ? (
        <PlaceholderView isLoading={isFetching} onRetryTap={() => refetch()} />
      ) : sections && header.isSettled ? (
        <DashboardScreenContentView
          dashboardSections={sections}
          header={header}
          later={later}
          isRefetching={isFetching}
          onPullToRefresh={() => refetch()}
        />
      ) : (
        <Loader fullScreen text={strings.DASHBOARD.loading} />
      )}
      <View style={[styles.statusBar, { height: top }]} />
      <WhileInFront {...screen} />
      {checkIn && later.parts && <later.parts.SelfCheckInModal key={checkIn.locationId} {...checkIn} />}
    </Scaffold>
  );
}

/** Apart from the page, which would else be drawn again in every tap that leaves it. */
function WhileInFront(screen: ScreenProps<typeof DASHBOARD_SCREEN>) {
  usePaymentToast(screen);
  return useIsFocused() && <LightStatusBar />;
}

/** The sections look their salons up in it. A sign-out empties it. */
function useSalonList() {
  const dispatch = useAppDispatch();
  // Selects the id alone, so other changes to the same address do not ask for the salons again.
  const addressId = useSelector((state: RootState) => defaultAddressSelector(state)?.id);
  const sessionNumber = useSelector((state: RootState) => state.session.sessionNumber);
  // The request uses neither the id nor the session number; they are listed so that a change of
  // either one repeats it.
  useEffect(() => {
    dispatch(getTressarys());
  }, [dispatch, addressId, sessionNumber]);
}

/** A finished quiz changes what the page offers. */
function useQuizResults(onShown: () => unknown) {
  const areShown = useSelector((state: RootState) => state.dashboard.openQuizModal);
  // `onShown` must keep its identity between renders. A new function each time would refetch on
  // every render for as long as the flag is set.
  useEffect(() => {
    if (areShown) onShown();
  }, [areShown, onShown]);
}

const styles = StyleSheet.create({
  statusBar: { position: 'absolute', top: 0, left: 0, right: 0, backgroundColor: Colors.brandColor3 },
});
