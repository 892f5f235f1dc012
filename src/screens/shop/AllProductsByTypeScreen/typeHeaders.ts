import { strings } from '@/text/strings';

const texts = strings.SHOP;

/** Titles of types whose own name would not do. */
const typeHeaders: Record<string, string> = {
  accessory: texts.accessoriesTypeHeader,
  hair_care_nonsubscribable: texts.bundlesCategory,
  'holiday-gift': texts.giftsCategory,
  sale: texts.saleCategory,
  root_touch_up: texts.rootTouchUp,
};

/** A link may ask for any type. */
export const titleOf = (type: string) =>
  Object.hasOwn(typeHeaders, type) ? typeHeaders[type] : type.replace(/[_-]/g, ' ');
