import { useEffect, useEffectEvent, useMemo } from 'react';
import { useSelector } from 'react-redux';

import { GEOLOCATION_INTENTS, usePermissionModal } from '@/components/PermissionModal';
import { useCustomerTRS } from '@/data/queries/salons';
import { getTressarys, setPreferredLocation } from '@/data/requests/salon';
import { defaultAddressSelector } from '@/data/selectors/account';
import {
  distanceOrderedTressarysSelector,
  LOCATION_FILTER,
  preferredLocationSelector,
} from '@/data/selectors/salon';
import { useAppDispatch } from '@/data/store/hooks';
import type { RootState } from '@/data/store/state';
import { useOwnRequest } from '@/data/store/useOwnRequest';
import { isGeolocationPermissionGranted } from '@/platform/location';
import { logError } from '@/platform/log';
import { PERMISSION_TYPES } from '@/platform/permissions';

import type { OfferSalon } from './offer';

const nearestSalonSelector = (state: RootState) =>
  distanceOrderedTressarysSelector(state, LOCATION_FILTER.BOOKING)[0]?.data[0];

/** The salon that the membership is for: the booking's, the customer's own, the one she looked at last, or the nearest. */
export function useChosenSalon(ofBooking: OfferSalon | undefined) {
  const dispatch = useAppDispatch();
  const own = useCustomerTRS();
  const preferred = useSelector(preferredLocationSelector);
  const nearest = useSelector(nearestSalonSelector);
  const address = useSelector(defaultAddressSelector);
  // Asked anew for a customer who has moved.
  // eslint-disable-next-line react-hooks/exhaustive-deps
  const list = useOwnRequest(useMemo(() => getTressarys(), [address?.id]));
  useLocationPermission(async () => {
    await dispatch(getTressarys());
    dispatch(setPreferredLocation(null));
  });

  const salon: OfferSalon | undefined =
    ofBooking ?? (own.isLoading ? undefined : (own.tressary ?? preferred ?? undefined));
  const needsOne = !salon && !own.isLoading;
  useEffect(() => {
    if (needsOne && nearest) dispatch(setPreferredLocation(nearest));
  }, [dispatch, needsOne, nearest]);

  return { salon, hasFailed: needsOne && !nearest && list.status !== 'LOADING', retry: list.retry };
}

function useLocationPermission(onGranted: () => void) {
  const { requestPermission } = usePermissionModal();
  const ask = useEffectEvent(async () => {
    if (await isGeolocationPermissionGranted()) return;
    await requestPermission(
      PERMISSION_TYPES.GEOLOCATION,
      GEOLOCATION_INTENTS.TRESSARY,
      (isGranted) => isGranted && onGranted(),
    );
  });
  useEffect(() => {
    ask().catch((error) => logError('Location permission', error));
  }, []);
}
