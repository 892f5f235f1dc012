import type { StackNavigationOptions } from '@react-navigation/stack';

import { queryCache } from '@/data/queries/queryCache';
import type { ParametersOf } from '@/navigation/parameters';
import type { NavigatorName, RouteName } from '@/navigation/routeTree';
import * as routes from '@/navigation/routes';
import { strings } from '@/text/strings';

import { HEADER_OPTIONS, HEADER_OPTIONS_TRANSPARENT, SCREEN_OPTIONS_MODAL } from './headerOptions';

type OptionsOfRoute = (screen: { route: { params?: object } }) => StackNavigationOptions;

interface StackLook {
  /** Options of all its screens. */
  all: StackNavigationOptions;
  /** What single screens have of their own. */
  own?: Partial<Record<RouteName, StackNavigationOptions | OptionsOfRoute>>;
  /** Runs each time the stack opens, before any of its screens. */
  onOpen?: () => void;
}

/** Screens set their titles themselves. */
const UNTITLED: StackNavigationOptions = { ...HEADER_OPTIONS, title: '' };
/** Steps of a flow, under one header that stays. */
const STEPS: StackNavigationOptions = { ...UNTITLED, headerMode: 'float' };
const NO_HEADER: StackNavigationOptions = { headerShown: false };
/** Set by the screen, it would draw the stack a second time in the tap that opens it. */
const titledByCategory: OptionsOfRoute = ({ route }) => ({
  title: (route.params as ParametersOf<typeof routes.SEE_ALL_PRODUCTS_CATEGORY_SCREEN>).category,
});

/** How the stacks inside other navigators look. */
export const innerStacks: Partial<Record<NavigatorName, StackLook>> = {
  [routes.APPOINTMENT_DETAILS_STACK]: {
    all: SCREEN_OPTIONS_MODAL,
    own: { [routes.APPOINTMENT_DETAILS_START_STACK]: NO_HEADER },
  },
  [routes.APPOINTMENT_DETAILS_START_STACK]: {
    all: STEPS,
    own: { [routes.APPOINTMENT_DETAILS_SCREEN]: { title: strings.APPOINTMENT_DETAILS_SCREEN.title } },
  },
  [routes.CANCEL_APPOINTMENT_STACK]: {
    all: SCREEN_OPTIONS_MODAL,
    own: { [routes.CANCEL_APPOINTMENT_START_STACK]: NO_HEADER },
  },
  [routes.CANCEL_APPOINTMENT_START_STACK]: { all: STEPS },
  [routes.POSTPONE_SHIPMENT_STACK]: {
    all: SCREEN_OPTIONS_MODAL,
    own: { [routes.POSTPONE_SHIPMENT_START_STACK]: NO_HEADER },
  },
  [routes.POSTPONE_SHIPMENT_START_STACK]: { all: STEPS },
  [routes.QUIZ_STACK]: { all: SCREEN_OPTIONS_MODAL, own: { [routes.QUIZ_START_STACK]: NO_HEADER } },
  [routes.QUIZ_START_STACK]: { all: STEPS },
  [routes.REVIEWS_STACK]: { all: SCREEN_OPTIONS_MODAL, own: { [routes.REVIEWS_INNER_STACK]: NO_HEADER } },
  [routes.REVIEWS_INNER_STACK]: { all: STEPS },
  [routes.CHECKOUT_STACK]: { all: { ...SCREEN_OPTIONS_MODAL, ...HEADER_OPTIONS_TRANSPARENT } },
  [routes.PAYMENT_METHODS_STACK]: { all: STEPS },
  [routes.REFERRAL_STACK]: { all: STEPS },
  [routes.SHOP_STACK]: {
    all: UNTITLED,
    own: { [routes.SEE_ALL_PRODUCTS_CATEGORY_SCREEN]: titledByCategory },
  },
  [routes.PDP_STACK]: { all: UNTITLED },
  [routes.AUTH_STACK]: { all: SCREEN_OPTIONS_MODAL, own: { [routes.MAIN_AUTH_STACK]: NO_HEADER } },
  [routes.MAIN_AUTH_STACK]: {
    all: UNTITLED,
    own: { [routes.LOGIN_WITH_LINK_SCREEN]: NO_HEADER },
    // Nothing of one customer outlives the next one's sign-in.
    onOpen: () => queryCache.clear(),
  },
};
