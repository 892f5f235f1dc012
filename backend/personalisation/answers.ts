/*
 * Answers personalisation calls with content chosen for the account, and acknowledges tracking
 * calls without recording them. Visitor and session ids that the app sends are handed back;
 * missing ones are made from the profile id, so they stay the same between calls.
 */
import type { AnswersOf } from '../server/answer';

import { chooseContent } from './demo';

/**
 * As text, a list with one product code is just that code: ['gloss-clear'] becomes 'gloss-clear'.
 */
export const personalisationAnswers: AnswersOf<'personalisation'> = {
  '/chooseDYData': ({ account, sent: { dyid, dysession, selectors, data } }) => ({
    choices: chooseContent(account, Array.isArray(selectors) ? selectors : [], String(data)),
    cookies: [
      { name: '_dyid_server', value: dyid || `visitor-${account.profile.id}`, maxAge: '31536000' },
      { name: '_dyjsession', value: dysession || `visit-${account.profile.id}`, maxAge: '1800' },
    ],
  }),
  '/engageDYData': () => ({}),
  '/trackDynamicYieldEvent': () => ({}),
};
