export interface Campaign {
  term?: string;
  name?: string;
  source?: string;
  medium?: string;
  content?: string;
}

/** The analytics service. Everything is best effort: callers neither wait nor hear of a failure. */
export interface AnalyticsClient {
  track(name: string, properties?: object): void;
  screen(name: string, properties?: object): void;
  identify(userId: string): void;
  /** Sends what is waiting, then forgets who the customer is. */
  forgetCustomer(): void;
  setCampaign(campaign: Campaign): void;
}
