import { z } from 'zod';

import { AddressInfoCell } from '@/components/AddressInfoCell';
import { DetailsSection, LocationSubSection } from '@/components/AppointmentSummary';
import { ShadeUsedItem } from '@/components/AppointmentSummary/ShadesUsedSection';
import { Button } from '@/components/Button';
import { ImageSlider } from '@/components/ImageSlider';
import { ImageView } from '@/components/ImageSlider/ImageView';
import { Slide } from '@/components/ImageSlider/Slide';
import { PaymentDetailsPromo, PaymentDetailsSection } from '@/components/PaymentDetails';
import { RecommendedForYou } from '@/components/RecommendedForYou';
import { ShopItem } from '@/components/ShopItem';
import { Toast } from '@/components/Toast/Toast';
import { AddAddress } from '@/screens/addresses/AddAddress/AddAddress';
import { PodcastItem } from '@/screens/appointments/AppointmentDetailsScreen/ongoing/Podcasts';
import { AnnouncementDetailsScreen } from '@/screens/home';
import { TressaryPerk } from '@/screens/memberships/TressarySubscriptionView/TressaryPerk';
import { UpdateSubscriptionPaymentMethod } from '@/screens/paymentMethods/PaymentMethodDetailScreen/UpdateSubscriptionPaymentMethod';
import { CardItem } from '@/screens/paymentMethods/PaymentMethodsScreen/CardItem';
import { PaymentMethodsScreen } from '@/screens/paymentMethods/PaymentMethodsScreen/PaymentMethodsScreen';
import { MyBackiesList } from '@/screens/profile/MyDetailsScreen/MyBackiesList';
import { OrderDetailsScreen } from '@/screens/profile/OrderDetailsScreen/OrderDetailsScreen';
import { OrderWidget } from '@/screens/profile/OrderHistoryScreen/OrderWidget';
import { QuizResults } from '@/screens/profile/ProfileScreen/QuizResults';
import { Question } from '@/screens/quiz/Question/Question';
import { TressaryItem } from '@/screens/salons/ExploreTressarysScreen/TressaryItem';
import { VariantsModal } from '@/screens/shop/FreeGiftSelectScreen/VariantsModal';
import { ReviewsPreview } from '@/screens/shop/PDPScreen/ReviewsPreview';
import { RecommendedAddOn } from '@/screens/shop/PDPScreen/sections/RecommendedAddOn';
import { ShopCategoryItemList } from '@/screens/shop/ShopScreen/ShopCategoryItemList';
import { Review } from '@/screens/shop/reviews/Review';

import * as shapes from './shapes';
import { routeShape, shape } from './shapes';

const listOf = z.array;
const method = shape({}, { subs: listOf(shapes.subscriptionShape) });
const appliedPromos = listOf(shapes.appliedPromo);
const shopItem = z.union([shapes.shopCategoryItemShape, shapes.shopItemOfTypeShape]);

/** By the component itself, since names repeat: the properties it needs, and those it may go without. */
export const componentShapes = new Map<unknown, z.ZodObject>([
  [AddAddress, shape({}, { route: routeShape(shape({}, { editAddress: shapes.locationShape })) })],
  [AddressInfoCell, shape({}, { address: shapes.locationShape })],
  [
    AnnouncementDetailsScreen,
    shape({}, { route: routeShape(shape({}, { details: shapes.announcementDetailsShape })) }),
  ],
  [Button, shape({}, { image: shapes.buttonImageShape })],
  [CardItem, shape({ method })],
  [DetailsSection, shape({}, { selectedDate: shapes.dateShape })],
  [ImageSlider, shape({ images: listOf(shapes.imageUrlShape), imagesLarge: listOf(shapes.imageUrlShape) })],
  [ImageView, shape({ images: listOf(shapes.imageUrlShape) })],
  [LocationSubSection, shape({ location: shapes.locationShape })],
  [MyBackiesList, shape({}, { list: listOf(shapes.backiesShape) })],
  [OrderDetailsScreen, shape({}, { route: routeShape(shapes.orderDetailsParams) })],
  [OrderWidget, shape({}, { order: shapes.orderShape })],
  [PaymentDetailsPromo, shape({}, { appliedPromos })],
  [PaymentDetailsSection, shape({ totals: shapes.totalsShape }, { appliedPromos })],
  [PaymentMethodsScreen, shape({}, { route: routeShape(shapes.paymentMethodsParams) })],
  [PodcastItem, shape({}, { podcast: shapes.podcastShape })],
  [Question, shape({}, { question: shapes.quizQuestionShape })],
  [QuizResults, shape({}, { quizAnswers: shapes.quizResultsShape })],
  [RecommendedAddOn, shape({ recommendedAddOn: shapes.recommendedAddOn })],
  [RecommendedForYou, shape({}, { recommendations: listOf(shapes.recommendationShape) })],
  [Review, shape({ review: shapes.reviewShape })],
  [ReviewsPreview, shape({ product: shapes.productDetail })],
  [ShadeUsedItem, shape({}, { shade: shapes.shadeUsedShape })],
  [ShopCategoryItemList, shape({ items: listOf(shapes.shopCategoryItemShape) })],
  [ShopItem, shape({ item: shopItem })],
  [Slide, shape({ image: shapes.imageUrlShape })],
  [Toast, shape({}, { body: shapes.toastBodyShape })],
  [TressaryItem, shape({ item: shapes.tressaryShape }, { actions: listOf(shapes.CTAShape) })],
  [TressaryPerk, shape({ perk: shapes.membershipPerkShape })],
  [UpdateSubscriptionPaymentMethod, shape({ method })],
  [VariantsModal, shape({ item: shopItem }, { selectedItemWithShade: shapes.shopItemOfTypeShape })],
]);
