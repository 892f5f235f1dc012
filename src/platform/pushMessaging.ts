/** Push and in-app messages. */
export const pushMessaging = {
  /** From now on this device belongs to nobody. */
  forgetCustomer() {},
  /** Resolves a tracked link of a message. Where it leads arrives as a link of its own. */
  async handleAppLink(_link: string) {},
};
