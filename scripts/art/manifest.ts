/*
 * Maps picture names to a logical size and a function that draws the picture at that size. Three
 * small factories turn an icon's name into a path and hand it to `icon`, while `scene` fills a
 * rectangle with a single lock of hair. The tables hold closures, so building them draws nothing
 * and reads no icon file; that happens on each call of `draw`. A wrong icon name therefore shows
 * up only when its entry is drawn, not when the tables are loaded.
 */
import { picture } from './drawing';
import { hairColour, lock } from './hair';
import { icon } from './icons';
import type { Size } from './render';

/**
 * `size` is width and height before the enlargement noted at the tables. Each factory here passes
 * the same numbers to its drawing, so the two must be changed together.
 */
export type Drawing = { size: Size; draw: () => string };

/**
 * Default for `phosphor` and the fixed colour of `own`, so a change here recolours every entry
 * that names no colour.
 */
const INK = '#343434';
const WHITE = '#ffffff';

/**
 * The name alone picks the folder: `caret-down-fill` ends in `-fill` and is read from
 * `fill/caret-down-fill.svg`, while `clock` comes from `regular/clock.svg`. The suffix has to stay
 * in the name because it is part of the file name too.
 */
const phosphor = (name: string, size: number, colour = INK): Drawing => ({
  size: [size, size],
  draw: () =>
    icon(`@phosphor-icons/core/${name.endsWith('-fill') ? 'fill' : 'regular'}/${name}.svg`, size, colour),
});
/**
 * The colour has no default here, so every entry must state one.
 */
const brand = (name: string, size: number, colour: string): Drawing => ({
  size: [size, size],
  draw: () => icon(`simple-icons/icons/${name}.svg`, size, colour),
});
/**
 * The leading dot of the path matters: `shapes` reads such a path as it stands, relative to the
 * working directory, and looks up any other path as a module. The script must therefore run from
 * the folder that holds `src`.
 */
const own = (name: string, size: number): Drawing => ({
  size: [size, size],
  draw: () => icon(`./src/assets/icons/${name}.svg`, size, INK),
});

/**
 * Edge points are fractions of the picture, so one layout serves all proportions. At 200 × 200 the
 * left edge starts at (-80, -20) and the right one at (260, -20).
 */
const scene = (width: number, height: number, shade: string): Drawing => ({
  size: [width, height],
  // Every edge point lies outside the frame, from -0.1 to 1.1 in height and beyond both sides,
  // which keeps roots, tips and outer borders of the lock out of sight. Count and strand width are
  // not scaled with the picture.
  draw: () =>
    picture(
      width,
      height,
      lock({
        id: 'hair',
        left: [
          [-0.4, -0.1],
          [-0.2, 0.3],
          [-0.5, 0.65],
          [-0.3, 1.1],
        ].map(([x, y]) => [x! * width, y! * height] as const),
        right: [
          [1.3, -0.1],
          [1.5, 0.3],
          [1.2, 0.65],
          [1.4, 1.1],
        ].map(([x, y]) => [x! * width, y! * height] as const),
        colour: hairColour(shade),
        count: 400,
        width: 2,
      }),
    ),
});

/** Small icons, written as PNG at three times their size. */
export const icons: Record<string, Drawing> = {
  AnytimeIcon: phosphor('clock', 50),
  ArrowDownFilled: phosphor('caret-down-fill', 24),
  BlackCloseIcon: phosphor('x', 24, '#000000'),
  BoostIcon: phosphor('lightning', 50),
  CalendarIcon: phosphor('calendar-blank', 75),
  CameraPhotoIcon: phosphor('camera', 50),
  CheckIcon: phosphor('check', 22, WHITE),
  CloseIcon: phosphor('x', 24),
  CloseWhiteIcon: phosphor('x', 24, WHITE),
  CombIcon: own('CombIcon', 50),
  CompareIcon: phosphor('square-split-horizontal', 50),
  DollarIcon: phosphor('currency-circle-dollar', 64),
  ErrorIcon: phosphor('warning-circle', 86),
  GiftIcon: phosphor('gift', 50),
  GlossIcon: phosphor('drop', 50),
  GoogleIcon: brand('google', 16, '#4285f4'),
  HeartBreakIcon: phosphor('heart-break', 24),
  HighlightsIcon: phosphor('paint-brush', 50),
  HomeIcon: phosphor('house', 20),
  InfoIcon: phosphor('info', 11),
  MapMarkerViolet: phosphor('map-pin-fill', 24, '#911885'),
  MembershipIcon: phosphor('crown', 20),
  ProfileIcon: phosphor('user', 20),
  SalonChairIcon: phosphor('armchair', 50),
  SalonIcon: own('SalonIcon', 50),
  ShopIconBlack: phosphor('shopping-bag', 25, '#000000'),
  WhiteChatIcon: phosphor('chat-circle-dots-fill', 40, WHITE),
  'payment/afterpay': brand('afterpay', 46, '#000000'),
  'payment/afterpayNoBackground': brand('afterpay', 46, '#000000'),
  'payment/amazon': phosphor('credit-card', 46),
  'payment/amex': brand('americanexpress', 46, '#2e77bc'),
  'payment/card': phosphor('credit-card', 46),
  'payment/discover': brand('discover', 46, '#f47216'),
  'payment/jcb': brand('jcb', 46, '#0b4ea2'),
  'payment/mastercard': brand('mastercard', 46, '#eb001b'),
  'payment/paypal': brand('paypal', 46, '#002991'),
  'payment/visa': brand('visa', 46, '#1a1f71'),
  'pdp/ammoniaFree': phosphor('drop', 36),
  'pdp/crueltyFree': phosphor('heart', 36),
  'pdp/grayCoverage': phosphor('sparkle', 36),
  'pdp/lastsThreeWeeks': phosphor('calendar-blank', 36),
  'pdp/tenMinutes': phosphor('clock', 36),
};

/** Scenes, written as WebP at twice their size. */
export const scenes: Record<string, Drawing> = {
  'images/cameraPermission': scene(200, 200, '6RC'),
  'images/checkoutComplete': scene(375, 240, '5NN'),
  'images/founder': scene(96, 96, '3N'),
  'images/founderSignature': scene(160, 60, '3N'),
  'images/itemPlaceholder': scene(200, 200, '#e0dadd'),
  'images/micPermission': scene(200, 200, '6RC'),
  'images/moneyBack': scene(96, 96, '6RC'),
  'images/productPlaceholder': scene(200, 200, '#e0dadd'),
  'images/salonMap': scene(327, 200, '#dcd5cf'),
  'images/selfDry': scene(96, 96, '8N'),
  'images/servicePlaceholder': scene(200, 200, '#e0dadd'),
  'images/thankYou': scene(343, 200, '7C'),
  'images/tryOnCover': scene(343, 200, '5R'),
  'logo/roundLogo': scene(96, 96, '4RV'),
  'logo/violetLogo': scene(130, 32, '4RV'),
  'membership/plenivoColorPlus': scene(375, 96, '4RV'),
  'membership/plenivoPlus': scene(375, 96, '5R'),
  'membership/plenivoPro': scene(375, 96, '3N'),
  'membership/plenivoProPlus': scene(375, 96, '6RC'),
  'membership/proPlusBackground': scene(375, 131, '3N'),
  'membership/proPlusBanner': scene(375, 131, '3N'),
  'onboarding/firstSlideImage': scene(375, 380, '5NN'),
  'onboarding/secondSlideImage': scene(375, 380, '6RC'),
  'onboarding/thirdSlideImage': scene(375, 380, '8G'),
  'onboarding/fourthSlideImage': scene(375, 380, '3N'),
  'pdp/rootTouchUpKit': scene(327, 220, '5NN'),
  'pdp/sectionLeft': scene(160, 240, '5NN'),
  'pdp/tutorialThumbnail': scene(343, 180, '5NN'),
  'podcast/bold': scene(92, 92, '4RV'),
  'podcast/founders': scene(92, 92, '8N'),
  'podcast/roots': scene(92, 92, '6RC'),
  'podcast/salon': scene(92, 92, '3N'),
  'portraits/elena': scene(346, 432, '6RC'),
  'portraits/ines': scene(346, 432, '4RV'),
  'portraits/maya': scene(346, 432, '2N'),
  'portraits/nora': scene(346, 432, '8G'),
  'portraits/ruth': scene(346, 432, '10P'),
  'portraits/talia': scene(346, 432, '5NN'),
};
