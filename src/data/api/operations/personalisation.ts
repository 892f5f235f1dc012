/*
 * Describes the calls to the personalisation service: choosing content for a page, reporting
 * clicks on it and tracking events.
 */
import type { PersonalisedContent } from '@/data/records/personalisation';

import { gives, post, sends } from '../operation';

/** Which page the customer sees, and how the personalisation service knows her. */
export interface PageView {
  /**
   * The ids are spelled `dyid` and `dysession` here and in Engagements, but `dyId` and
   * `dySessionId` in VisitorEvent, so they cannot be spread from one into the other.
   */
  dyid: string;
  dysession: string;
  selectors: string[];
  data: string[];
  pageType: string;
  locationScreenName: string;
  referrerScreenName: string;
}
export interface Engagements {
  dyid?: string;
  dysession?: string;
  /**
   * A list, so one request can report several clicks.
   */
  engagements: { type: 'SLOT_CLICK'; slotId?: string }[];
}
export interface VisitorEvent {
  dyId: string;
  dySessionId: string;
  event: { name: string; properties: object };
}

export const personalisationOperations = {
  chooseDYData: post('/chooseDYData', sends<PageView>, gives<PersonalisedContent>),
  engageDYData: post('/engageDYData', sends<Engagements>, gives<unknown>),
  trackDynamicYieldEvent: post('/trackDynamicYieldEvent', sends<VisitorEvent>, gives<unknown>),
};
