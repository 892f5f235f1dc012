import type {
  FreeGiftSettings,
  FeatureFlags,
  SettingRecord,
  ThirdPartyPayments,
} from '@/data/api/operations/settings';
import * as requests from '@/data/requests/settings';

import type { Slice } from '../slice';
import { on } from '../slice';

export interface MiscState {
  /** The customer said no to the question before the system's own about the location. */
  hideLocationPerm: boolean;
  freeGiftOptions: SettingRecord<FreeGiftSettings>;
  thirdPartyPaymentsSettings: SettingRecord<ThirdPartyPayments>;
  featureFlags: FeatureFlags;
}

export const misc: Slice<MiscState> = {
  initial: {
    hideLocationPerm: false,
    freeGiftOptions: {},
    thirdPartyPaymentsSettings: {},
    featureFlags: {},
  },
  stored: true,
  signOut: 'keep',
  handlers: [
    on(requests.setHideLocationPerm, (state, isHidden) => {
      state.hideLocationPerm = isHidden;
    }),
    on(requests.getFreeGiftOptions.success, (state, setting) => {
      state.freeGiftOptions = setting;
    }),
    on(requests.getThirdPartyPaymentsSettings.success, (state, setting) => {
      state.thirdPartyPaymentsSettings = setting;
    }),
    on(requests.getFeatureFlags.success, (state, { settings }) => {
      state.featureFlags = settings ?? {};
    }),
  ],
};
