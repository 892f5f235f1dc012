import { strings } from '@/text/strings';

const texts = strings.SHOP;

/** Titles of types whose own name would not do. */
export const typeHeaders: Partial<Record<string, string>> = {
  accessory: texts.accessoriesTypeHeader,
  hair_care_nonsubscribable: texts.bundlesCategory,
  'holiday-gift': texts.giftsCategory,
  sale: texts.saleCategory,
  root_touch_up: texts.rootTouchUp,
};
