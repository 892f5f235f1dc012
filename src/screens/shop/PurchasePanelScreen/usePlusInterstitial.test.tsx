/*
 * Runs the hook against a hand-made store and checks two things about the step it returns: the
 * answer, and the flag it dispatches. The base case is a returning buyer without a membership, and
 * the refusing rows each change one field of it, so a failing row points at one condition.
 */
import { setShowPvPlusInterstitial } from '@/data/requests/shop';
import { PVM } from '@/text/productConstants';

import { renderScreenHook } from '../../../../tests/renderScreen';

import { usePlusInterstitial } from './usePlusInterstitial';

const returning = { visitorType: 'Return Buyer', type: 'brevane', isMember: false, isSet: false, inBag: '' };

it.each([
  { about: 'to a returning buyer', decides: true },
  { about: 'not to somebody new', visitorType: 'Net New', decides: false },
  { about: 'not with other products', type: 'gloss', decides: false },
  { about: 'not to members', isMember: true, decides: false },
  { about: 'not with the membership in the bag', inBag: PVM.CODE, decides: false },
  { about: 'not again after coming back from it', isSet: true, decides: false },
])('offers the Plus membership $about', ({ decides, about, ...special }) => {
  // The row is spread last, so its fields win over the base case; the first row has none and tests
  // the base itself.
  const { visitorType, type, isMember, isSet, inBag } = { ...returning, ...special };
  const state = {
    session: { data: { visitorType } },
    shop: { showPvPlusInterstitial: isSet, cart: { items: [{ product: { code: inBag } }] } },
  };
  const store: any = { getState: () => state, subscribe: () => () => {}, dispatch: jest.fn() };
  const membership = {
    isPvmAvailable: false,
    isColorPlusAvailable: isMember,
    isTRSMembershipActive: false,
    isLoading: false,
  };
  const { result } = renderScreenHook(() => usePlusInterstitial(type, membership), {
    store,
  });
  expect(result.current()).toBe(decides);
  // Comparing the whole call list demands exactly one dispatch, for a refusal as well.
  expect(store.dispatch.mock.calls).toEqual([[setShowPvPlusInterstitial(decides)]]);
});
