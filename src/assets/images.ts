import anytimeIcon from './icons/AnytimeIcon.png';
import arrowDownFilled from './icons/ArrowDownFilled.png';
import blackCloseIcon from './icons/BlackCloseIcon.png';
import boostIcon from './icons/BoostIcon.png';
import calendarIcon from './icons/CalendarIcon.png';
import cameraPhotoIcon from './icons/CameraPhotoIcon.png';
import checkIcon from './icons/CheckIcon.png';
import closeIcon from './icons/CloseIcon.png';
import closeWhiteIcon from './icons/CloseWhiteIcon.png';
import combIcon from './icons/CombIcon.png';
import compareIcon from './icons/CompareIcon.png';
import dollarIcon from './icons/DollarIcon.png';
import errorIcon from './icons/ErrorIcon.png';
import giftIcon from './icons/GiftIcon.png';
import glossIcon from './icons/GlossIcon.png';
import googleIcon from './icons/GoogleIcon.png';
import heartBreakIcon from './icons/HeartBreakIcon.png';
import highlightsIcon from './icons/HighlightsIcon.png';
import homeIcon from './icons/HomeIcon.png';
import infoIcon from './icons/InfoIcon.png';
import mapMarkerViolet from './icons/MapMarkerViolet.png';
import membershipIcon from './icons/MembershipIcon.png';
import profileIcon from './icons/ProfileIcon.png';
import salonChairIcon from './icons/SalonChairIcon.png';
import salonIcon from './icons/SalonIcon.png';
import shopIconBlack from './icons/ShopIconBlack.png';
import whiteChatIcon from './icons/WhiteChatIcon.png';
import afterpayLogo from './icons/payment/afterpay.png';
import afterpayNoBackgroundLogo from './icons/payment/afterpayNoBackground.png';
import amazonLogo from './icons/payment/amazon.png';
import amexLogo from './icons/payment/amex.png';
import cardLogo from './icons/payment/card.png';
import discoverLogo from './icons/payment/discover.png';
import jcbLogo from './icons/payment/jcb.png';
import mastercardLogo from './icons/payment/mastercard.png';
import paypalLogo from './icons/payment/paypal.png';
import visaLogo from './icons/payment/visa.png';
import ammoniaFree from './icons/pdp/ammoniaFree.png';
import crueltyFree from './icons/pdp/crueltyFree.png';
import grayCoverage from './icons/pdp/grayCoverage.png';
import lastsThreeWeeks from './icons/pdp/lastsThreeWeeks.png';
import tenMinutes from './icons/pdp/tenMinutes.png';
import itemPlaceholder from './images/itemPlaceholder.webp';
import moneyBack from './images/moneyBack.webp';
import salonMap from './images/salonMap.webp';
import selfDry from './images/selfDry.webp';
import servicePlaceholder from './images/servicePlaceholder.webp';
import tryOnCover from './images/tryOnCover.webp';
import roundLogo from './logo/roundLogo.webp';
import plenivoColorPlusBanner from './membership/plenivoColorPlus.webp';
import plenivoPlusBanner from './membership/plenivoPlus.webp';
import plenivoProBanner from './membership/plenivoPro.webp';
import plenivoProPlusBanner from './membership/plenivoProPlus.webp';
import proPlusBackground from './membership/proPlusBackground.webp';
import proPlusBanner from './membership/proPlusBanner.webp';
import firstSlideImage from './onboarding/firstSlideImage.webp';
import fourthSlideImage from './onboarding/fourthSlideImage.webp';
import secondSlideImage from './onboarding/secondSlideImage.webp';
import thirdSlideImage from './onboarding/thirdSlideImage.webp';
import rootTouchUpKit from './pdp/rootTouchUpKit.webp';
import sectionLeft from './pdp/sectionLeft.webp';
import tutorialThumbnail from './pdp/tutorialThumbnail.webp';
import boldPodcast from './podcast/bold.webp';
import foundersPodcast from './podcast/founders.webp';
import rootsPodcast from './podcast/roots.webp';
import salonPodcast from './podcast/salon.webp';
import elena from './portraits/elena.webp';
import ines from './portraits/ines.webp';
import maya from './portraits/maya.webp';
import nora from './portraits/nora.webp';
import ruth from './portraits/ruth.webp';
import talia from './portraits/talia.webp';

/** Pictures packaged with the app, for `Image`. The files are larger than they are shown: give a width and height. */
export const images = {
  BLACK_CLOSE_ICON: blackCloseIcon,
  CALENDAR_ICON: calendarIcon,
  CAMERA_OUTLINE: cameraPhotoIcon,
  COMPARE: compareIcon,
  DASHBOARD_WELCOME_HEADER: {
    NORA: nora,
    ELENA: elena,
    MAYA: maya,
    INES: ines,
    RUTH: ruth,
    TALIA: talia,
  },
  ERROR_ICON: errorIcon,
  GOOGLE_LOGO: googleIcon,
  ICON_ARROW_DOWN_FILLED: arrowDownFilled,
  ICON_CLOSE: closeIcon,
  ICON_DOLLAR: dollarIcon,
  ICON_HEART_BREAK: heartBreakIcon,
  ICON_INFO: infoIcon,
  ICON_MAP_MARKER_VIOLET: mapMarkerViolet,
  ITEM_PLACEHOLDER: itemPlaceholder,
  MEMBERSHIP_BANNERS: {
    PLENIVO_PLUS: plenivoPlusBanner,
    PLENIVO_PRO: plenivoProBanner,
    PLENIVO_PRO_PLUS: plenivoProPlusBanner,
    PLENIVO_COLOR_PLUS: plenivoColorPlusBanner,
  },
  ONBOARDING: {
    firstSlideImage: firstSlideImage,
    secondSlideImage: secondSlideImage,
    thirdSlideImage: thirdSlideImage,
    fourthSlideImage: fourthSlideImage,
  },
  PAYMENT_LOGO: {
    afterpay: afterpayLogo,
    afterpayNoBg: afterpayNoBackgroundLogo,
    paypal: paypalLogo,
    amazon: amazonLogo,
    visa: visaLogo,
    mastercard: mastercardLogo,
    americanexpress: amexLogo,
    discover: discoverLogo,
    jcb: jcbLogo,
    card: cardLogo,
  },
  PDP: {
    TEN_MIN: tenMinutes,
    AMMONIA_FREE: ammoniaFree,
    CRUELTY_FREE: crueltyFree,
    GRAY_COVERAGE: grayCoverage,
    LAST_3_WEEK: lastsThreeWeeks,
    BRV_KIT: rootTouchUpKit,
    MONEY_BACK: moneyBack,
    THUMB_LEFT: sectionLeft,
    THUMB_TUTORIAL: tutorialThumbnail,
  },
  PLACEHOLDERS: {
    service: servicePlaceholder,
    product: itemPlaceholder,
  },
  PLENIVO_PRO_PLUS: {
    BANNER_OLD: proPlusBanner,
    LEARN_MORE_OLD: plenivoProPlusBanner,
    BANNER_BG: proPlusBackground,
    BANNER_LOGO: plenivoProPlusBanner,
  },
  PODCAST: {
    FOUNDERS: foundersPodcast,
    BOLD: boldPodcast,
    ROOTS: rootsPodcast,
    SALON: salonPodcast,
  },
  PRO_PLUS_ICONS: {
    BOOST: boostIcon,
    ANYTIME: anytimeIcon,
    CLOSE: closeIcon,
    COMB: combIcon,
    GIFT: giftIcon,
    GLOSS: glossIcon,
    HIGHLIGHTS: highlightsIcon,
    MAP: salonMap,
    SALON_CHAIR: salonChairIcon,
  },
  PVM: {
    LEARN_MORE_PLUS: plenivoPlusBanner,
    LEARN_MORE: plenivoPlusBanner,
    BADGE: roundLogo,
  },
  SELF_DRY: selfDry,
  SHOP_ICON_BLACK: shopIconBlack,
  TAB_NAV: {
    HOME_ICON: homeIcon,
    TRESSARY_ICON: salonIcon,
    MEMBERSHIP_ICON: membershipIcon,
    GLOSS_ICON: glossIcon,
    PROFILE_ICON: profileIcon,
  },
  TRESSARY_ICON: salonIcon,
  VIRTUAL_TRY_ON: {
    cover: tryOnCover,
  },
  VQ_ROUND_LOGO: roundLogo,
  WHITE_CHAT_ICON: whiteChatIcon,
  WHITE_CHECK_ICON: checkIcon,
  WHITE_CLOSE_ICON: closeWhiteIcon,
} as const;
