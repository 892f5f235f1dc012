/*
 * Puts up a standing toast while an appointment is happening and the current route has room for
 * it. One hook keeps the upcoming appointments in the store fresh, another works out from them and
 * from the closed ones which id is happening, using a timer to look again at the next change.
 * Closing the toast stores its id among those to leave out, which triggers a new look.
 */
import { useEffect, useMemo, useState, useSyncExternalStore } from 'react';
import { useSelector } from 'react-redux';

import { useStandingToast } from '@/components/Toast';
import { setNoToastAppointments } from '@/data/requests/appointment';
import { getTressaryInitialData } from '@/data/requests/salon';
import { useIsSignedIn } from '@/data/selectors/session';
import { useAppDispatch } from '@/data/store/hooks';
import type { RootState } from '@/data/store/state';
import { goToAppointmentDetailsScreen } from '@/navigation/goToAppointmentDetailsScreen';
import { navigationRef } from '@/navigation/navigationRef';
import { pathTo } from '@/navigation/routeTree';
import { APPOINTMENT_DETAILS_STACK, MAIN_NORMAL_STACK } from '@/navigation/routes';
import { useReturn } from '@/navigation/useReturn';
import { useReturnToForeground } from '@/platform/foreground';
import { toastTypes } from '@/text/constants';
import { strings } from '@/text/strings';

import { happeningNow } from './happeningNow';

/** A time-out of more than 24.8 days would fire at once. */
const LONGEST_WAIT_MS = 24 * 60 * 60_000;

/** Tells, all over the main stack, that an appointment has begun, and leads to it. */
export function useUpcomingToast() {
  const dispatch = useAppDispatch();
  useUpcomingRequests();
  const appointmentId = useHappeningAppointmentId();
  // The snapshot is a boolean, so moving between two pages that both have room does not render
  // again.
  const hasPlace = useSyncExternalStore(onMove, isPlaceForToast);

  // Memoised so that the toast keeps its identity across renders until the appointment, the place
  // or dispatch changes; undefined means no toast.
  useStandingToast(
    useMemo(
      () =>
        appointmentId && hasPlace
          ? {
              type: toastTypes.WARNING,
              message: strings.UPCOMING_TOAST.apptHappeningTitle,
              actionLabel: strings.UPCOMING_TOAST.apptHappeningActionLabel,
              action: () => goToAppointmentDetailsScreen(appointmentId),
              closeAction: () => dispatch(setNoToastAppointments(appointmentId)),
            }
          : undefined,
      [appointmentId, hasPlace, dispatch],
    ),
  );
}

function useUpcomingRequests() {
  const dispatch = useAppDispatch();
  const isSignedIn = useIsSignedIn();
  const session = useSelector((state: RootState) => state.session.sessionNumber);
  const resets = useSelector((state: RootState) => state.appointment.upcomingResets);
  // The session number and the reset count are not read inside; they are dependencies so that a
  // new session or a reset fetches the list again.
  useEffect(() => {
    if (isSignedIn) dispatch(getTressaryInitialData());
  }, [dispatch, isSignedIn, session, resets]);
  // Visits are booked and moved in a flow above the main stack.
  useReturn(() => isSignedIn && dispatch(getTressaryInitialData()));
}

function useHappeningAppointmentId() {
  const upcoming = useSelector((state: RootState) => state.appointment.upcoming);
  const noToastApptIds = useSelector((state: RootState) => state.appointment.noToastApptIds);
  const [happeningId, setHappeningId] = useState<number>();
  // Only a counter: raising it reruns the effect below, which drops the old timer and looks at the
  // clock afresh.
  const [returns, setReturns] = useState(0);
  // A phone's timers rest while the app is away.
  useReturnToForeground(() => setReturns(returns + 1));

  // Each run works on the lists it closed over, so new lists need a new run.
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    const look = () => {
      const { appointmentId, changesInMs } = happeningNow({ upcoming, noToastApptIds }, Date.now());
      setHappeningId(appointmentId);
      // A change 40 days ahead is reached in two steps: the first timer ends after 24 days, finds
      // 16 left and sets another. With no change ahead, no timer is set.
      if (changesInMs) timer = setTimeout(look, Math.min(changesInMs, LONGEST_WAIT_MS));
    };
    look();
    // Clears the latest timer, as look overwrites the variable each time; otherwise an old run
    // could set an id from outdated lists.
    return () => clearTimeout(timer);
  }, [upcoming, noToastApptIds, returns]);
  return happeningId;
}

/**
 * Defined outside the hook to stay the same function, as a new one on each render would make React
 * subscribe again. It returns the unsubscribe.
 */
const onMove = (listener: () => void) => navigationRef.addListener('state', listener);

/**
 * Until the navigator is ready there is no route, and an empty name is looked up instead. The
 * details stack is excluded because the toast's action leads there.
 */
function isPlaceForToast() {
  const route = navigationRef.isReady() ? navigationRef.getCurrentRoute() : undefined;
  const path = pathTo(route?.name ?? '');
  return path[0] === MAIN_NORMAL_STACK && !path.includes(APPOINTMENT_DETAILS_STACK);
}
