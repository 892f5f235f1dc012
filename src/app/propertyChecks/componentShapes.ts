import { z } from 'zod';

import * as shapes from './shapes';
import { routeShape, shape } from './shapes';

const listOf = z.array;
const subs = listOf(shapes.subscriptionShape);
const shopItem = z.union([shapes.shopCategoryItemShape, shapes.shopItemOfTypeShape]);
const appliedPromos = listOf(shapes.appliedPromo);

/** By the component's name: the properties it needs, and those it may go without. */
export const componentShapes: Record<string, z.ZodObject> = {
  AddAddress: shape({}, { route: routeShape(shape({}, { editAddress: shapes.locationShape })) }),
  AddressInfoCell: shape({}, { address: shapes.locationShape }),
  AnnouncementDetailsScreen: shape(
    {},
    { route: routeShape(shape({}, { details: shapes.announcementDetailsShape })) },
  ),
  Button: shape({}, { image: shapes.buttonImageShape }),
  CardItem: shape({}, { subs }),
  DetailsSection: shape({}, { selectedDate: shapes.dateShape }),
  ImageSlider: shape({ images: listOf(shapes.imageUrlShape), imagesLarge: listOf(shapes.imageUrlShape) }),
  ImageView: shape({ images: listOf(shapes.imageUrlShape) }),
  LocationSubSection: shape({ location: shapes.locationShape }),
  MyBackiesItem: shape({ item: shapes.backiesShape }),
  MyBackiesList: shape({}, { list: listOf(shapes.backiesShape) }),
  OrderDetailsScreen: shape({}, { route: routeShape(shapes.orderDetailsParams) }),
  OrderWidget: shape({}, { order: shapes.orderShape }),
  PaymentDetailsPromo: shape({}, { appliedPromos }),
  PaymentDetailsSection: shape({ totals: shapes.totalsShape }, { appliedPromos }),
  PaymentMethodDetail: shape({}, { route: routeShape(shape({}, { subs })) }),
  PaymentMethodsScreen: shape({}, { route: routeShape(shapes.paymentMethodsParams) }),
  PaymentMethodText: shape({}, { subs }),
  PodcastItem: shape({}, { podcast: shapes.podcastShape }),
  Question: shape({}, { question: shapes.quizQuestionShape }),
  QuestionSummary: shape({}, { question: shapes.quizQuestionShape }),
  QuizResults: shape({}, { quizAnswers: shapes.quizResultsShape }),
  Recommendation: shape({ recommendation: shapes.recommendationShape }),
  RecommendedAddOn: shape({ recommendedAddOn: shapes.recommendedAddOn }),
  RecommendedForYou: shape({ recommendations: listOf(shapes.recommendationShape) }),
  Review: shape({ review: shapes.reviewShape }),
  ReviewsPreview: shape({ product: shapes.productDetail }),
  ShadeUsedItem: shape({}, { shade: shapes.shadeUsedShape }),
  ShopCategoryItemList: shape({ items: listOf(shapes.shopCategoryItemShape) }),
  ShopItem: shape({ item: shopItem }),
  Slide: shape({ image: shapes.imageUrlShape }),
  Toast: shape({}, { body: shapes.toastBodyShape }),
  TressaryItem: shape({ item: shapes.tressaryShape }, { actions: listOf(shapes.CTAShape) }),
  TressaryListItem: shape(
    {},
    {
      actions: z.union([listOf(shapes.CTAShape), shapes.operation]),
      item: shape({}, { data: z.union([listOf(z.unknown()), shapes.tressaryShape]) }),
    },
  ),
  TressaryPerk: shape({ perk: shapes.membershipPerkShape }),
  UpdateSubscriptionPaymentMethod: shape({}, { subs }),
  VariantsModal: shape({ item: shopItem }, { selectedItemWithShade: shapes.shopItemOfTypeShape }),
};
