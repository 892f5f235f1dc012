import minus from '@phosphor-icons/core/bold/minus-bold.svg';
import plus from '@phosphor-icons/core/bold/plus-bold.svg';
import bellFill from '@phosphor-icons/core/fill/bell-fill.svg';
import diamondsFourFill from '@phosphor-icons/core/fill/diamonds-four-fill.svg';
import starFill from '@phosphor-icons/core/fill/star-fill.svg';
import bell from '@phosphor-icons/core/regular/bell.svg';
import calendarBlank from '@phosphor-icons/core/regular/calendar-blank.svg';
import caretDown from '@phosphor-icons/core/regular/caret-down.svg';
import caretRight from '@phosphor-icons/core/regular/caret-right.svg';
import chatCircle from '@phosphor-icons/core/regular/chat-circle.svg';
import checkCircle from '@phosphor-icons/core/regular/check-circle.svg';
import check from '@phosphor-icons/core/regular/check.svg';
import clock from '@phosphor-icons/core/regular/clock.svg';
import creditCard from '@phosphor-icons/core/regular/credit-card.svg';
import currencyCircleDollar from '@phosphor-icons/core/regular/currency-circle-dollar.svg';
import diamondsFour from '@phosphor-icons/core/regular/diamonds-four.svg';
import dotOutline from '@phosphor-icons/core/regular/dot-outline.svg';
import envelopeSimple from '@phosphor-icons/core/regular/envelope-simple.svg';
import exportBox from '@phosphor-icons/core/regular/export.svg';
import eyeSlash from '@phosphor-icons/core/regular/eye-slash.svg';
import eye from '@phosphor-icons/core/regular/eye.svg';
import fingerprint from '@phosphor-icons/core/regular/fingerprint.svg';
import gift from '@phosphor-icons/core/regular/gift.svg';
import heartBreak from '@phosphor-icons/core/regular/heart-break.svg';
import info from '@phosphor-icons/core/regular/info.svg';
import lock from '@phosphor-icons/core/regular/lock.svg';
import magnifyingGlass from '@phosphor-icons/core/regular/magnifying-glass.svg';
import mapPin from '@phosphor-icons/core/regular/map-pin.svg';
import phone from '@phosphor-icons/core/regular/phone.svg';
import scanSmiley from '@phosphor-icons/core/regular/scan-smiley.svg';
import scissors from '@phosphor-icons/core/regular/scissors.svg';
import sealCheck from '@phosphor-icons/core/regular/seal-check.svg';
import shoppingBag from '@phosphor-icons/core/regular/shopping-bag.svg';
import storefront from '@phosphor-icons/core/regular/storefront.svg';
import truck from '@phosphor-icons/core/regular/truck.svg';
import userFocus from '@phosphor-icons/core/regular/user-focus.svg';
import warning from '@phosphor-icons/core/regular/warning.svg';
import x from '@phosphor-icons/core/regular/x.svg';

import roundTruck from './icons/RoundTruckIcon.svg';
import salon from './icons/SalonIcon.svg';
import plenivoColorPlus from './icons/tiers/PlenivoColorPlus.svg';
import plenivoColorPlusOutline from './icons/tiers/PlenivoColorPlusOutline.svg';
import plenivoPlus from './icons/tiers/PlenivoPlus.svg';
import plenivoPlusOutline from './icons/tiers/PlenivoPlusOutline.svg';
import premierOutline from './icons/tiers/PremierOutline.svg';
import pro from './icons/tiers/Pro.svg';
import proOutline from './icons/tiers/ProOutline.svg';
import proPlus from './icons/tiers/ProPlus.svg';
import proPlusOutline from './icons/tiers/ProPlusOutline.svg';

/** Half of the square that the caret is drawn in is empty. */
const chevronRight = caretRight.replace('width="24"', 'width="12"').replace('0 0 256 256', '72 0 128 256');

/** Vector icons as markup in the current colour, for `Image` with `isLocalSvg`. */
export const svgIcons = {
  ARROW_DOWN: caretDown,
  BOOK_SERVICE: scissors,
  BULLET_POINT: dotOutline,
  CANCEL: x,
  CHAT: chatCircle,
  CHECK: check,
  CHECK_ROUND: checkCircle,
  CHEVRON_RIGHT: chevronRight,
  CLOCK: clock,
  CLOSE: x,
  DIAMONDS: diamondsFour,
  DIAMONDS_FILL: diamondsFourFill,
  DOLLAR: currencyCircleDollar,
  EMAIL: envelopeSimple,
  FACE_ANDROID: scanSmiley,
  FACE_ID: userFocus,
  FINGERPRINT_ANDROID: fingerprint,
  GIFT_OUTLINED_ICON: gift,
  HEART_BREAK: heartBreak,
  INFO: info,
  LOCATION_PIN: mapPin,
  MINUS: minus,
  NOTIFICATION: bell,
  NOTIFICATION_FILL: bellFill,
  PASSWORD: lock,
  PASSWORD_HIDDEN: eyeSlash,
  PASSWORD_SHOWN: eye,
  PAYMENT: { card: creditCard },
  PHONE: phone,
  PLENIVO_COLOR_PLUS: plenivoColorPlus,
  PLENIVO_COLOR_PLUS_OUTLINE: plenivoColorPlusOutline,
  PLENIVO_PLUS: plenivoPlus,
  PLENIVO_PLUS_OUTLINE: plenivoPlusOutline,
  PLUS: plus,
  PREMIER_OUTLINE: premierOutline,
  PRO: pro,
  PRO_OUTLINE: proOutline,
  PRO_PLUS: proPlus,
  PRO_PLUS_NO_FILL: proPlusOutline,
  ROUND_CHECK: sealCheck,
  ROUND_TRUCK_ICON: roundTruck,
  SEARCH: magnifyingGlass,
  SERVICE_DATE: calendarBlank,
  SERVICE_TIME: clock,
  SHARE: exportBox,
  SHOPPING_BAG: shoppingBag,
  SHOP_PRODUCTS: shoppingBag,
  STAR_FILL: starFill,
  TOUCH_ID: fingerprint,
  TRS: salon,
  TRS_LOCATION: storefront,
  TRUCK: truck,
  WARNING: warning,
} as const;
