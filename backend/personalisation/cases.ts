/*
 * Describes a sample call for each personalisation answer, all made as the same persona. Only the
 * choice of content has a shape to match, as the other two answer with an empty object.
 */
import { PersonalisedContent } from '@/data/records/personalisation';

import type { CasesOf } from '../server/case';

/**
 * The selector is one that everybody has content for, so a choice does come back.
 */
export const personalisationCases: CasesOf<'personalisation'> = {
  chooseDYData: {
    as: 'plus',
    sends: {
      dyid: '',
      dysession: '',
      selectors: ['Shop pencil banner'],
      data: [],
      pageType: 'OTHER',
      locationScreenName: 'ShopScreen',
      referrerScreenName: 'DASHBOARD',
    },
    gives: PersonalisedContent,
  },
  engageDYData: { as: 'plus', sends: { engagements: [{ type: 'SLOT_CLICK', slotId: 'slot-1' }] } },
  trackDynamicYieldEvent: {
    as: 'plus',
    sends: { dyId: 'a', dySessionId: 'b', event: { name: 'bestMatch', properties: {} } },
  },
};
