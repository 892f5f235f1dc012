import type { AxiosResponse } from 'axios';

import { operations } from '@/data/api/operations';
import { positionQuery } from '@/data/api/operations/salon';
import type { BagAddition, BagQuery, LineEdit } from '@/data/api/operations/shop';
import { ShopService } from '@/data/api/services';
import { renewQueries } from '@/data/queries/queryCache';
import type { AddedToBag, BagEdit } from '@/data/records/shop';
import type { RequestStore } from '@/data/store/requestAction';
import { Cancelled, plainAction, requestAction } from '@/data/store/requestAction';
import { getCurrentPosition } from '@/platform/location';

let lastEdit: Promise<void> = Promise.resolve();
let editsBegun = 0;
let editsDone = 0;
let editsFailed = 0;

/**
 * Edits of the bag go out one after the other, each seeing what the one before left in the store: their answers carry
 * the whole content, and a removal moves the lines behind it.
 */
async function inTurn<Result>({ getState }: RequestStore, edit: () => Promise<Result>) {
  const { sessionNumber } = getState().session;
  const editBefore = lastEdit;
  editsBegun += 1;
  let finish = () => {};
  lastEdit = new Promise((resolve) => (finish = resolve));
  await editBefore;
  try {
    if (getState().session.sessionNumber !== sessionNumber) throw new Cancelled();
    return await edit();
  } catch (error) {
    editsFailed += 1;
    throw error;
  } finally {
    editsDone += 1;
    // By then the outcome is in the store.
    setTimeout(finish);
  }
}

/** An answer without lines is no bag: taken for one, it would read as an empty bag or as an edit that worked. */
function bagOf<Answer extends { items: unknown[] }>({ data }: AxiosResponse<Answer>) {
  if (!Array.isArray(data?.items)) throw new TypeError('The answer holds no bag');
  return data;
}

const bagInTurn = <Answer extends { items: unknown[] }>(
  store: RequestStore,
  edit: () => Promise<AxiosResponse<Answer>>,
) => inTurn(store, async () => bagOf(await edit()));

/** What the back end said before an edit would undo it on the screen, so such a question is asked again. */
async function readAfterEdits<Answer extends { items: unknown[] }>(
  read: () => Promise<AxiosResponse<Answer>>,
) {
  for (;;) {
    const editsBefore = editsDone;
    const data = bagOf(await read());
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
    const { addonInfo: _, cart, ...answer } = await bagInTurn(store, () => ShopService.addToCart(addition));
    if (addition.subscriptionId) await renewQueries(operations.subscription.getSubscriptionDetails);
    onSuccess?.();
    return {
      ...answer,
      isBuyNow,
      cartItems: cart?.cart?.items?.map(({ product_id }) => product_id),
      frequency: addition.subscription,
    };
  },
);

export const notifyAddToCartLegacy = plainAction<AddedToBag>('NOTIFY_ADD_TO_CART_LEGACY');

/** An add that leads nowhere and shows no toast, to any of the customer's bags. The shop's own, "active", follows in the store. */
export const addToCartQuietly = requestAction('ADD_TO_CART_QUIETLY', async (addition: BagAddition, store) => {
  const added = await bagInTurn(store, () => ShopService.addToCart(addition));
  if (addition.cartType === 'active') store.dispatch(notifyAddToCartLegacy(added));
});

export const getCartItemsCount = requestAction('GET_CART_ITEMS_COUNT', () =>
  readAfterEdits(() => ShopService.getCartItemsCount()),
);

async function wholeBag(extras?: BagQuery | void) {
  const query = { ...positionQuery(await getCurrentPosition()), ...extras };
  return readAfterEdits(() => ShopService.getCart(query));
}

export const getCart = requestAction('GET_CART', wholeBag);
/**
 * The same unseen, once no edit is under way: the answer to an edit doesn't tell where the bag can be picked up now, nor
 * whether it can be paid later. While this runs, that isn't known.
 */
export const renewCart = requestAction('RENEW_CART', async () => {
  for (;;) {
    await editsSettled();
    const bag = await wholeBag();
    if (editsDone === editsBegun) return bag;
  }
});

function thenRenewed(store: RequestStore, edit: () => Promise<BagEdit>) {
  const editing = inTurn(store, edit);
  if (store.getState().statusReducer[renewCart.requestName]?.status !== 'LOADING')
    store.dispatch(renewCart());
  return editing;
}

/** Waits for the edits under way, and tells whether all of them were made. Their answers bring the total to pay. */
export async function editsSettled() {
  const failedBefore = editsFailed;
  let edit;
  do {
    edit = lastEdit;
    await edit;
  } while (edit !== lastEdit);
  return editsFailed === failedBefore;
}

/** Takes the id of the salon where the order will be picked up; without one it is shipped. */
export const updateCartLocation = requestAction(
  'UPDATE_CART_LOCATION',
  async (locationId: number | null, store) => {
    const position = await getCurrentPosition();
    return bagInTurn(store, () => ShopService.updateCartLocation({ locationId, position }));
  },
);

const wholeEdit =
  <Argument>(edit: (argument: Argument) => Promise<AxiosResponse<BagEdit>>) =>
  (argument: Argument, store: RequestStore) =>
    thenRenewed(store, async () => bagOf(await edit(argument)));

export const addCartPromoCode = requestAction('ADD_CART_PROMO_CODE', wholeEdit(ShopService.addCartPromoCode));
export const removeCartPromo = requestAction('REMOVE_CART_PROMO', wholeEdit(ShopService.removeCartPromo));
export const setUseCredits = requestAction('SET_USE_CREDITS', wholeEdit(ShopService.setUseCredits));

/**
 * A line is named by its place, which moves when an earlier line goes. An edit that had to wait finds its line again by
 * the id; when the line is gone, so is the reason for the edit.
 */
const lineEdit =
  <Edit extends LineEdit>(edit: (argument: Edit) => Promise<AxiosResponse<BagEdit>>) =>
  (change: Edit, store: RequestStore) => {
    const lines = () => store.getState().shop.cart?.items ?? [];
    const line = lines().find(({ index }) => index === change.index);
    return thenRenewed(store, async () => {
      const current = line && lines().find(({ id }) => id === line.id);
      if (line && !current) return store.getState().shop.cart as BagEdit;
      return bagOf(await edit({ ...change, index: current?.index ?? change.index }));
    });
  };

export const removeFromCart = requestAction('REMOVE_FROM_CART', lineEdit(ShopService.removeFromCart));
export const changeCartItemQuantity = requestAction(
  'CHANGE_CART_ITEM_QUANTITY',
  lineEdit(ShopService.changeCartItemQuantity),
);
export const updateItemSubscription = requestAction(
  'UPDATE_ITEM_SUBSCRIPTION',
  lineEdit(ShopService.updateItemSubscription),
);

export const addMultipleToCart = requestAction(
  'ADD_MULTIPLE_TO_CART',
  (addition: Parameters<typeof ShopService.addMultipleToCart>[0], store) =>
    inTurn(store, async () => (await ShopService.addMultipleToCart(addition)).data),
);
