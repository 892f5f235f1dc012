import type { AxiosResponse } from 'axios';

import type { BagAddition, BagQuery } from '@/data/api/operations/shop';
import { ShopService } from '@/data/api/services';
import type { AddedToBag } from '@/data/records/shop';
import type { RequestStore } from '@/data/store/requestAction';
import { plainAction, requestAction } from '@/data/store/requestAction';
import { getCurrentPosition } from '@/platform/location';

let lastEdit: Promise<void> = Promise.resolve();
let editsDone = 0;

/**
 * Edits of the bag go out one after the other, each seeing what the one before left in the store: their answers carry
 * the whole content, and a removal moves the lines behind it.
 */
async function inTurn<Result>({ getState }: RequestStore, edit: () => Promise<Result>) {
  const { sessionNumber } = getState().session;
  const editBefore = lastEdit;
  let finish = () => {};
  lastEdit = new Promise((resolve) => (finish = resolve));
  await editBefore;
  try {
    if (getState().session.sessionNumber !== sessionNumber) throw new Error('Somebody else is signed in');
    return await edit();
  } finally {
    editsDone += 1;
    // By then the outcome is in the store.
    setTimeout(finish);
  }
}

/** What the back end said before an edit would undo it on the screen, so such a question is asked again. */
async function readAfterEdits<Answer>(read: () => Promise<AxiosResponse<Answer>>) {
  for (;;) {
    const editsBefore = editsDone;
    const { data } = await read();
    if (editsDone === editsBefore) return data;
  }
}

export const setAddToCartIsBuyNow = plainAction<boolean | undefined>('SET_ADD_TO_CART_BUY_NOW');

export const addToCart = requestAction(
  'ADD_TO_CART',
  async (
    {
      isBuyNow,
      onSuccess,
      ...addition
    }: BagAddition & {
      isBuyNow?: boolean;
      /** Called before the success reaches the store. */
      onSuccess?: () => void;
    },
    store,
  ) => {
    store.dispatch(setAddToCartIsBuyNow(isBuyNow));
    const { data } = await inTurn(store, () => ShopService.addToCart(addition));
    onSuccess?.();
    const { addonInfo: _, cart, ...answer } = data;
    return {
      ...answer,
      isBuyNow,
      cartItems: cart?.cart?.items?.map(({ product_id }) => product_id),
      frequency: addition.subscription,
    };
  },
);

/** The answer to an add that went through the query cache. */
export const notifyAddToCartLegacy = requestAction('NOTIFY_ADD_TO_CART_LEGACY', (answer: AddedToBag) => {
  editsDone += 1;
  return answer;
});

export const getCartItemsCount = requestAction('GET_CART_ITEMS_COUNT', () =>
  readAfterEdits(() => ShopService.getCartItemsCount()),
);

async function positionQuery() {
  const position = await getCurrentPosition();
  return position && { lat: position.lat, lon: position.long };
}

export const getCart = requestAction('GET_CART', async (extras: BagQuery | void) => {
  const query = { ...(await positionQuery()), ...extras };
  return readAfterEdits(() => ShopService.getCart(query));
});
