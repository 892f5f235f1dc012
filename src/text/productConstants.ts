import { buildSettings } from '@/platform/settings';

import { strings } from './strings';

/** The memberships that the app itself puts into the bag. FREQ is in weeks. */
export const PVM = { ID: 791, CODE: 'plenivo_plus', FREQ: 52, QTY: 1 } as const;
export const PLENIVO_PRO_PLUS = { ID: 711, CODE: 'trs_memb-trs_memb', FREQ: 4, QTY: 1 } as const;

export const sortByTypes = {
  NEWEST: 'newest',
  OLDEST: 'oldest',
  HIGHEST: 'highest',
  LOWEST: 'lowest',
  HELPFUL: 'helpful',
} as const;

const orders = Object.keys(sortByTypes) as (keyof typeof sortByTypes)[];
export const SORT_OPTIONS = orders.map((order) => ({
  label: strings.FILTER_REVIEWS_SCREEN.sortOptions[order],
  value: sortByTypes[order],
}));

export const SHIPMENT_STATUS = {
  PENDING: 'pending',
  BOPIS_PENDING: 'bopis_pending',
  BOPIS_NEW: 'bopis_new',
  NO_SHIPPING_REQUIRED: 'no_shipping_required',
} as const;

export const INVENTORY_STATUS = {
  active: 'active',
  discontinued: 'discontinued',
  dead: 'dead',
  backordered: 'backordered',
} as const;

/** Concealers of the old formula, which links still name, and what is sold in their place. */
export const PRODUCT_REPLACEMENTS: Readonly<Record<string, string>> = {
  ccebony: 'norvessa-ebonyv2',
  ccdarkbrown: 'norvessa-darkbrownv2',
  ccbrown: 'norvessa-brownv2',
  cclightbrown: 'norvessa-lightbrownv2',
  ccred: 'norvessa-redv2',
  ccblonde: 'norvessa-blondev2',
};

export const URL_BRV_TUTORIAL_VIDEO = buildSettings.URL_BRV_TUTORIAL_VIDEO;
export const URL_BRV_TUTORIAL_VIDEO_SMALL = buildSettings.URL_BRV_TUTORIAL_VIDEO_SMALL;
