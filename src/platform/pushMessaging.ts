/** Push and in-app messages. */
export const pushMessaging = {
  /** From now on this device belongs to nobody. */
  forgetCustomer() {},
};
