/*
 * Dispatches the requests for app-wide data in two sets. The full set runs at mount and when guest
 * mode flips; the smaller one, which is also part of the full set, runs alone on return to the
 * foreground.
 */
import { useEffect, useEffectEvent } from 'react';
import { useSelector } from 'react-redux';

import { getPaymentProfiles } from '@/data/requests/payment';
import { getForegroundData, getInitializationData } from '@/data/requests/session';
import { getFeatureFlags, getThirdPartyPaymentsSettings } from '@/data/requests/settings';
import { useAppDispatch } from '@/data/store/hooks';
import type { RootState } from '@/data/store/state';
import { APP_VERSION } from '@/platform/device';
import { useReturnToForeground } from '@/platform/foreground';
import { OS, OS_VERSION } from '@/platform/os';
import { SITE_MESSAGES } from '@/text/constants';

/**
 * The topics go out as one comma-separated string, joined once when the module loads.
 */
const TOPICS = Object.values(SITE_MESSAGES).join(',');

/** Asks for what the whole app needs: at start, whenever guest mode changes and, in part, on return to the foreground. */
export function useSessionRequests() {
  const dispatch = useAppDispatch();
  const isGuestMode = useSelector((state: RootState) => state.session.isGuestMode);

  const requestWhatMayHaveChanged = () => {
    dispatch(getThirdPartyPaymentsSettings());
    dispatch(getFeatureFlags());
    dispatch(getForegroundData({ topics: TOPICS }));
  };

  // As an effect event it stays out of the dependencies below, so a mere render requests nothing.
  const requestAll = useEffectEvent(() => {
    dispatch(getInitializationData({ version: APP_VERSION, os: OS, osVersion: OS_VERSION }));
    requestWhatMayHaveChanged();
    dispatch(getPaymentProfiles());
  });
  useEffect(() => requestAll(), [isGuestMode]);

  // Initialization data and payment profiles are not asked for again here.
  useReturnToForeground(requestWhatMayHaveChanged);
}
