/*
 * Loads system settings and media objects. The settings share one back-end call and differ in the
 * id they ask for and the type they claim for the answer.
 */
import type {
  FreeGiftSettings,
  FeatureFlags,
  SettingId,
  SettingRecord,
  ThirdPartyPayments,
} from '@/data/api/operations/settings';
import { MediaService, MiscService } from '@/data/api/services';
import { dataOf, plainAction, requestAction } from '@/data/store/requestAction';

/**
 * Given an id, returns the function that `requestAction` runs. `Settings` exists for the compiler
 * only: nothing here checks the answer against it.
 */
const setting =
  <Settings>(id: SettingId) =>
  async (): Promise<SettingRecord<Settings>> =>
    (await MiscService.getSystemSettingsById({ id })).data;

export const getFeatureFlags = requestAction('GET_FEATURE_FLAGS', setting<FeatureFlags>('featureFlags'));
export const getThirdPartyPaymentsSettings = requestAction(
  'GET_THIRD_PARTY_PAYMENTS_SETTINGS',
  setting<ThirdPartyPayments>('thirdPartyPayments'),
);
export const getFreeGiftOptions = requestAction(
  'GET_FREE_GIFT_OPTIONS',
  setting<FreeGiftSettings>('freeGiftProducts'),
);

const mediaByIds = dataOf(MediaService.getMediaObjects);
/**
 * The back end takes the ids as one string, so [1, 2] is sent as '1,2'.
 */
export const getMediaObjects = requestAction('GET_MEDIA_OBJECTS', (ids: (string | number)[]) =>
  mediaByIds({ ids: ids.join(',') }),
);

export const setHideLocationPerm = plainAction<boolean>('SET_HIDE_LOCATION_PERM');
