import { logError } from './log';
import { buildSettings } from './settings';

type Sdk = (typeof import('@iterable/react-native-sdk'))['Iterable'];

interface PushHandlers {
  onCampaign: (campaignId: number | string) => void;
  /** Gets every link of a message: the vendor opens none itself. */
  onLink: (url: string) => void;
}

let sdk: Promise<Sdk> | undefined;

function call(send: (sdk: Sdk) => unknown) {
  sdk?.then(send).catch((error) => logError('Push messaging failed', error));
}

/** Push and in-app messages. Without a key nothing is loaded and nothing arrives. */
export const pushMessaging = {
  start({ onCampaign, onLink }: PushHandlers) {
    const { ITERABLE_API_KEY, CUSTOM_URL_SCHEME } = buildSettings;
    if (!ITERABLE_API_KEY || sdk) return;
    sdk = import('@iterable/react-native-sdk').then(async (vendor) => {
      const config = new vendor.IterableConfig();
      config.checkForDeferredDeeplink = true;
      config.allowedProtocols = [CUSTOM_URL_SCHEME];
      config.inAppHandler = ({ campaignId }) => {
        onCampaign(campaignId);
        return vendor.IterableInAppShowResponse.show;
      };
      config.urlHandler = (url) => {
        onLink(url);
        return true;
      };
      await vendor.Iterable.initialize(ITERABLE_API_KEY, config);
      return vendor.Iterable;
    });
  },

  /** The campaign of the push that the customer opened last. */
  async getLastCampaignId(): Promise<number | string | undefined> {
    const payload = (await (await sdk)?.getLastPushPayload()) as { itbl?: unknown } | null | undefined;
    const message = typeof payload?.itbl === 'string' ? JSON.parse(payload.itbl) : payload?.itbl;
    return (message as { campaignId?: number } | undefined)?.campaignId;
  },

  /** Resolves a tracked link of a message. Where it leads arrives as a link of its own. */
  async handleAppLink(link: string) {
    await (await sdk)?.handleAppLink(link);
  },

  setEmail(email: string) {
    call((vendor) => vendor.setEmail(email));
  },
  setUserId(id: string) {
    call((vendor) => vendor.setUserId(id));
  },
  /** From now on this device belongs to nobody. */
  forgetCustomer() {
    call((vendor) => {
      vendor.setEmail(null);
      vendor.setUserId(null);
    });
  },
};
