import { isValidElement } from 'react';
import { z } from 'zod';

/**
 * What components expect of the records they get as properties. A field under `needs` has to be there; one under
 * `may` may be absent or null; others aren't looked at.
 */
export const shape = (needs: z.ZodRawShape, may: z.ZodRawShape = {}) =>
  z.object({
    ...needs,
    ...Object.fromEntries(Object.entries(may).map(([field, type]) => [field, (type as z.ZodType).nullish()])),
  });

const text = z.string();
const number = z.number();
const boolean = z.boolean();
const date = z.date();
const object = z.looseObject({});
const list = z.array(z.unknown());
const element = z.custom(isValidElement, 'Invalid input: expected an element');
export const operation = z.custom(
  (value) => typeof value === 'function',
  'Invalid input: expected a function',
);

const fields = <Names extends string>(type: z.ZodType, ...names: Names[]) =>
  Object.fromEntries(names.map((name) => [name, type])) as Record<Names, z.ZodType>;

/** A web address, or a packaged picture: a number on phones, a record in browsers. */
const picture = z.union([text, number, object]);

export const toastBodyShape = shape(
  { message: text, expandibleMsg: text },
  { expandibleLabels: shape(fields(text, 'expanded', 'closed')) },
);

export const locationShape = shape(
  { city: text },
  {
    ...fields(text, 'name', 'first_name', 'last_name', 'state', 'address2', 'post_code'),
    coordinates: shape(fields(z.union([number, text]), 'lat', 'lon')),
  },
);

export const imageUrlShape = shape({ uri: text });
/** Markup of an icon is a text. */
export const buttonImageShape = z.union([element, imageUrlShape, text, number, object]);

export const announcementDetailsShape = shape(
  { description: text, title: text },
  { image: picture, ...fields(text, 'ctaLabel', 'ctaUrl') },
);

export const shopCategoryItemShape = shape(
  {},
  { id: number, ...fields(text, 'name', 'description', 'image_url', 'alt_text', 'type') },
);

export const shopItemOfTypeShape = shape(
  {},
  {
    id: number,
    ...fields(text, 'name', 'description', 'short_description', 'image_url', 'alt_text', 'code'),
  },
);

export const CTAShape = shape({}, fields(text, 'title', 'accessibilityHint', 'accessibilityLabel'));

export const tressaryShape = shape(
  {
    ...fields(number, '_id', 'region_id'),
    ...fields(boolean, 'active', 'isMiniBar'),
    ...fields(text, 'code', 'name', 'address1', 'address2', 'city', 'state', 'zip'),
    ...fields(text, 'neighborhood', 'shortAddress'),
  },
  { openingDate: text },
);

export const backiesShape = shape({}, { after: picture, before: picture, date: text });

export const routeShape = (params: z.ZodType) => shape({}, { params });

export const totalsShape = shape(fields(number, 'subtotal', 'discount', 'total'), {
  ...fields(number, 'estimatedTax', 'credits', 'creditsBalance'),
  useCredits: boolean,
});

export const appliedPromo = shape(
  {},
  { ...fields(number, 'id', 'amount', 'displayAmount'), ...fields(text, 'displayName', 'code', 'type') },
);

const mediaImage = shape({ mediaId: number, url: text }, fields(text, 'alt_text', 'file_type'));

export const recommendationShape = shape(
  {
    ...fields(text, 'name', 'description'),
    ...fields(number, 'price', 'sub_price'),
    imagery: shape(
      {},
      {
        ...fields(mediaImage, 'standard', 'small', 'thumb'),
        ...fields(z.array(mediaImage), 'pdpCarousel', 'pdpCarouselLarge'),
      },
    ),
  },
  { hasPromo: boolean, promoMessage: text, xsellMembershipDiscountPrice: number },
);

export const orderShape = shape(
  {},
  {
    ...fields(number, 'id', 'appointment_id'),
    ...fields(text, 'order_status', 'created_at'),
    items: z.array(shape({ price: number })),
  },
);

export const membershipPerkShape = shape(
  {},
  {
    ...fields(text, 'title', 'subtitle'),
    cta: shape({}, fields(text, 'title', 'deepLink', 'event')),
    balance: number,
    footer: shape({}, fields(text, 'title', 'subtitle')),
  },
);

export const dateShape = z.union([number, text, date]);

export const shadeUsedShape = shape({ name: text }, { id: number, description: text, image: picture });

export const podcastShape = shape({ ...fields(text, 'title', 'subTitle', 'link'), image: picture });

export const subcsriptionItemShape = shape(
  { id: number, ...fields(text, 'product_name', 'product_type_name'), isAttachment: boolean },
  {
    ...fields(number, 'subscription_id', 'product_id', 'qty', 'price', 'frequency'),
    ...fields(text, 'updated_at', 'created_at', 'thumb', 'product_type'),
  },
);

/** A payment method names its subscriptions in short. */
export const subscriptionShape = shape(
  { ...fields(number, 'id', 'frequency'), next: text, items: z.array(subcsriptionItemShape) },
  {
    ...fields(number, 'customer_id', 'customer_group_id', 'invoice_id', 'shipping_address_id', 'payment_id'),
    ...fields(text, 'channel', 'status', 'created_at', 'updated_at', 'adjustedNextDate'),
    ...fields(text, 'location', 'last_canceled_at', 'last_reactivated_at', 'last'),
    ...fields(boolean, 'deleted', 'use_this_address'),
    amazon_order_reference_id: number,
  },
);

export const productReviewShape = shape(fields(number, 'count', 'average'), {
  rating: shape({}, fields(number, '1', '2', '3', '4', '5')),
});

export const imagery = shape({
  pdpCarouselLarge: z.array(
    shape({ url: text }, { mediaId: number, ...fields(text, 'alt_text', 'video_thumb', 'file_type') }),
  ),
});

export const productDetail = shape(
  {
    ...fields(text, 'code', 'name', 'short_description', 'product_type'),
    ...fields(number, 'price', 'sub_price'),
    imagery,
  },
  {
    ...fields(number, 'id', 'max_qty'),
    product_type_display_name: text,
    prodInfo: z.array(text),
    ...fields(boolean, 'groupByProductType', 'renewable'),
    reviewInfo: productReviewShape,
  },
);

export const reviewShape = shape(
  {
    ...fields(number, 'id', 'product_id', 'rating'),
    ...fields(text, 'title', 'comment', 'name', 'review_date'),
  },
  fields(text, 'hair_type', 'gray_amount'),
);

export const recommendedAddOn = shape(
  { ...fields(number, 'id', 'price'), ...fields(text, 'name', 'wantText'), thumb: shape({ url: text }) },
  { recommended: boolean },
);

export const quizQuestionShape = shape(
  {
    ...fields(text, 'key', 'displayType', 'type', 'text', '_checkAllText'),
    ...fields(boolean, '_visible', '_showCheckAllText', '_continueButton'),
    answers: list,
    _defaults: object,
  },
  {
    ...fields(text, 'dataType', 'shortText', 'placeholder', 'hint'),
    ...fields(boolean, 'visible', 'hidden', 'randomizeAnswers', 'saveAsSurvey'),
    ...fields(list, 'presentationConditions', 'requireConditions', 'completionActions'),
    minRequired: number,
    required: z.union([boolean, number]),
  },
);

export const quizResultsShape = shape(
  {},
  fields(
    text,
    'natural_hair_color',
    'hair_texture',
    'hair_color',
    'hair_tone',
    'hair_goals',
    'gray_quantity',
  ),
);

export const orderDetailsParams = shape({ orderId: number, canCancelOrder: boolean });

export const paymentMethodsParams = shape(
  {},
  { onPaymentProfileSelected: operation, selectedPaymentId: number, fromBookingFlow: boolean },
);
