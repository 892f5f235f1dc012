/*
 * Shows the bag with its item count and opens the cart on a press. The press first reports two
 * analytics events, a legacy one picked by screen and a general one that carries the screen's
 * name, and then navigates.
 */
import { getFocusedRouteNameFromRoute, useRoute } from '@react-navigation/native';
import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet } from 'react-native';

import { images } from '@/assets/images';
import { Image } from '@/components/Image';
import { TouchableOpacity } from '@/components/TouchableOpacity';
import { Colors, containerStyles } from '@/components/tokens';
import type { LegacyEvent } from '@/integrations/analytics';
import { useAnalytics } from '@/integrations/analytics';
import {
  DASHBOARD_SCREEN,
  PROFILE_SCREEN,
  SHOP_SCREEN,
  SUBSCRIPTIONS_SCREEN,
  VISIT_US_SCREEN,
} from '@/navigation/routes';
import { useNavigations } from '@/navigation/useNavigations';
import { strings } from '@/text/strings';

import { CountBadge, labelWithCount } from './CountBadge';
import { useShopCartItemsCount } from './useShopCartItemsCount';

/**
 * Keyed by route name. A screen without an entry is still reported, through the fallback event
 * with its name as the parameter.
 */
const EVENTS: Partial<Record<string, LegacyEvent>> = {
  [DASHBOARD_SCREEN]: 'HOME_SHOP_BAG_CLICK',
  [VISIT_US_SCREEN]: 'VISIT_US_SHOP_BAG_CLICK',
  [SUBSCRIPTIONS_SCREEN]: 'MEMBERSHIP_SHOP_BAG_CLICK',
  [SHOP_SCREEN]: 'SHOP_SCREEN_SHOP_BAG_CLICK',
  [PROFILE_SCREEN]: 'PROFILE_SHOP_BAG_CLICK',
};

interface HeaderShopBagProps {
  style?: StyleProp<ViewStyle>;
  /** The screen that the click is reported for, where it isn't the one in focus. */
  analyticsOrigin?: string;
}

export function HeaderShopBag({ style, analyticsOrigin }: HeaderShopBagProps) {
  const route = useRoute();
  const { goToCart } = useNavigations();
  const { trackEvent, trackLegacyEvent } = useAnalytics();
  const cartItemsCount = useShopCartItemsCount();

  const openBag = () => {
    // When the route holds a nested navigator, its focused child is the screen to report. The
    // helper gives undefined where there is no nested state, and then the route's own name counts.
    const screen = getFocusedRouteNameFromRoute(route) ?? route.name;
    const event = EVENTS[screen];
    trackLegacyEvent(
      event
        ? { event, eventParams: [] }
        : { event: 'HEADER_SHOPPING_BAG_FALLBACK_CLICK', eventParams: [screen] },
    );
    // analyticsOrigin replaces the name in this event alone; the legacy event above is still
    // chosen by the focused screen.
    trackEvent({
      eventName: 'HEADER_SHOP_BAG_CLICK',
      properties: { currentScreen: analyticsOrigin ?? screen },
    });
    goToCart();
  };

  return (
    <TouchableOpacity
      role="button"
      aria-label={labelWithCount(strings.HEADER.bag, cartItemsCount)}
      style={[styles.button, style]}
      onPress={openBag}
    >
      <Image source={images.SHOP_ICON_BLACK} style={styles.icon} />
      <CountBadge count={cartItemsCount} style={styles.badge} />
    </TouchableOpacity>
  );
}

/**
 * With the icon centred, (44 - 25) / 2 = 9.5 is left on each side of it, so a badge at 10 sits in
 * the icon's lower right corner.
 */
const styles = StyleSheet.create({
  button: { ...containerStyles.centerContainer, width: 44, height: 44 },
  icon: { width: 25, height: 25, tintColor: Colors.textColor1 },
  badge: { right: 10, bottom: 10 },
});
