import type { RootState } from '@/data/store/state';

export const shopSelector = (state: RootState) => state.shop;

/** The header's count and an add bring the lines alone; only a whole bag has totals. */
export const isBagLoadedSelector = (state: RootState) => Boolean(state.shop.cart?.totals);
