/** The vendor's messages reach phones only. */
export const pushMessaging = {
  start() {},
  getLastCampaignId: async () => undefined,
  setEmail() {},
  setUserId() {},
  forgetCustomer() {},
};
