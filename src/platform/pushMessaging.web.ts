/** The vendor's messages reach phones only. */
export const pushMessaging = {
  start() {},
  getLastCampaignId: async () => undefined,
  handleAppLink: async () => {},
  setEmail() {},
  setUserId() {},
  forgetCustomer() {},
};
