/*
 * Lists the pictures to be made, as tables from a name to a size and a function that draws it. The
 * tables draw none of their entries as they load: the icon helpers and the colourist wrapper
 * return closures, and many scenes hand over the drawing function itself. The shades asked of
 * hairColour for the portraits are looked up at load, however, and so are the badges. The last
 * table differs from the others in holding finished text, with neither a size nor a function.
 */
import { badges } from './badges';
import { picture } from './drawing';
import { doorDash, icon, payments } from './icons';
import { appIcon, looseSign, roundLogo, wordMark } from './logo';
import { offer, offerBackground, tierBanner } from './membership';
import type { Look } from './portrait';
import { figure } from './portrait';
import type { Size } from './render';
import {
  bottlePlaceholder,
  colorists,
  founder,
  model,
  moneyBack,
  onDisc,
  orderPlaced,
  podcasts,
  rootKit,
  salonMap,
  servicePlaceholder,
  signature,
  thankYou,
  tryOnCover,
  tutorial,
} from './scenes';
import { hairColour } from './shades';
import { slides } from './slides';

/**
 * A width and height, and the drawing that fills them. The size is the one before enlarging and
 * need not equal the units used inside the drawing: roundLogo draws in 100 × 100, yet is listed at
 * 96 × 96 among the scenes and at 400 × 400 for the splash. Nothing here compares the two, so keep
 * the proportions in step by hand.
 */
export type Drawing = { size: Size; draw: () => string };

/**
 * The default for phosphor icons and the fixed colour of our own. A phosphor entry that needs
 * another colour passes it as the third argument, as the black and the white close icons do.
 */
const INK = '#343434';
/**
 * Icons in this colour show only against a darker ground, so look at them on one after a change.
 */
const WHITE = '#ffffff';

/**
 * Makes the entry for a square icon. One number serves both as the listed size and as the size
 * handed to icon(), so the two can't drift apart.
 */
const phosphor = (name: string, size: number, colour = INK): Drawing => ({
  size: [size, size],
  // The suffix picks the folder and also stays in the file name: 'map-pin-fill' is asked for as
  // fill/map-pin-fill.svg, 'clock' as regular/clock.svg. The path is put together when draw is
  // called, so a misspelt name goes unnoticed until then.
  draw: () =>
    icon(`@phosphor-icons/core/${name.endsWith('-fill') ? 'fill' : 'regular'}/${name}.svg`, size, colour),
});
/**
 * The same for an icon kept among this program's own assets. It takes no colour, so an icon of our
 * own that needs something other than INK calls for a further argument here.
 */
const own = (name: string, size: number): Drawing => ({
  size: [size, size],
  // The name has to equal the file's name without its ending, capitals included: own('CombIcon',
  // 50) asks for CombIcon.svg.
  draw: () => icon(`./src/assets/icons/${name}.svg`, size, INK),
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
  GoogleIcon: { size: [16, 16], draw: () => icon('simple-icons/icons/google.svg', 16, '#4285f4') },
  HeartBreakIcon: phosphor('heart-break', 24),
  HighlightsIcon: phosphor('paint-brush', 50),
  HomeIcon: phosphor('house', 20),
  InfoIcon: phosphor('info', 16),
  MapMarkerViolet: phosphor('map-pin-fill', 24, '#911885'),
  MembershipIcon: phosphor('crown', 20),
  ProfileIcon: phosphor('user', 20),
  SalonChairIcon: phosphor('armchair', 50),
  SalonIcon: own('SalonIcon', 50),
  ShopIconBlack: phosphor('shopping-bag', 25, '#000000'),
  WhiteChatIcon: phosphor('chat-circle-dots-fill', 40, WHITE),
  ...Object.fromEntries(
    Object.entries(payments).map(([name, draw]) => [`payment/${name}`, { size: [46, 46], draw }]),
  ),
  'pdp/ammoniaFree': phosphor('drop', 36),
  'pdp/crueltyFree': phosphor('heart', 36),
  'pdp/grayCoverage': phosphor('sparkle', 36),
  'pdp/lastsThreeWeeks': phosphor('calendar-blank', 36),
  'pdp/tenMinutes': phosphor('clock', 36),
};

/**
 * A colourist for the head of the home tab, which shows the left two thirds of the picture
 * and stretches it a little upwards.
 */
const colourist = (look: Omit<Look, 'fine'>): Drawing => ({
  size: [346, 432],
  // Scaling by 0.74 across but 0.68 down flattens the head by about a twelfth, which answers the
  // stretching. Although 100 units are added above, the dress still reaches the lower edge: its
  // hem at y 520 becomes 590 inside figure(), and 590 × 0.68 + 100 is 501. The value of fine comes
  // after the spread and is missing from the argument's type, so the colourists share the same
  // 2.5.
  draw: () =>
    picture(
      400,
      500,
      `<g transform="translate(54 100) scale(.74 .68)">${figure({ ...look, fine: 2.5 })}</g>`,
    ),
});

/** Scenes, written as WebP at twice their size. */
export const scenes: Record<string, Drawing> = {
  'images/cameraPermission': { size: [120, 120], draw: () => onDisc('camera') },
  'images/checkoutComplete': { size: [343, 220], draw: orderPlaced },
  'images/colorists': { size: [196, 96], draw: colorists },
  'images/founder': { size: [96, 96], draw: founder },
  'images/founderSignature': { size: [160, 60], draw: signature },
  'images/itemPlaceholder': { size: [200, 200], draw: bottlePlaceholder },
  'images/micPermission': { size: [120, 120], draw: () => onDisc('microphone') },
  'images/moneyBack': { size: [100, 100], draw: moneyBack },
  'images/notificationPermission': { size: [120, 120], draw: () => onDisc('bell-ringing') },
  'images/salonMap': { size: [327, 200], draw: salonMap },
  'images/selfDry': { size: [120, 120], draw: () => onDisc('hair-dryer') },
  'images/servicePlaceholder': { size: [200, 200], draw: servicePlaceholder },
  'images/thankYou': { size: [240, 200], draw: thankYou },
  'images/tryOnCover': { size: [343, 200], draw: tryOnCover },
  'logo/roundLogo': { size: [96, 96], draw: roundLogo },
  'logo/violetLogo': { size: [130, 32], draw: wordMark },
  'membership/plenivoColorPlus': { size: [375, 96], draw: () => tierBanner('colorPlus') },
  'membership/plenivoPlus': { size: [375, 96], draw: () => tierBanner('plus') },
  'membership/plenivoPro': { size: [375, 96], draw: () => tierBanner('pro') },
  'membership/plenivoProPlus': { size: [375, 96], draw: () => tierBanner('proPlus') },
  'membership/proPlusBackground': { size: [375, 131], draw: offerBackground },
  'membership/proPlusBanner': { size: [375, 293], draw: offer },
  'onboarding/firstSlideImage': { size: [375, 390], draw: slides.first },
  'onboarding/secondSlideImage': { size: [375, 390], draw: slides.second },
  'onboarding/thirdSlideImage': { size: [375, 390], draw: slides.third },
  'onboarding/fourthSlideImage': { size: [375, 390], draw: slides.fourth },
  'pdp/rootTouchUpKit': { size: [327, 240], draw: rootKit },
  'pdp/sectionLeft': { size: [120, 320], draw: model },
  'pdp/tutorialThumbnail': { size: [343, 180], draw: tutorial },
  'podcast/bold': { size: [92, 92], draw: podcasts.bold },
  'podcast/founders': { size: [92, 92], draw: podcasts.founders },
  'podcast/roots': { size: [92, 92], draw: podcasts.roots },
  'podcast/salon': { size: [92, 92], draw: podcasts.salon },
  'portraits/elena': colourist({
    skin: '#f3cdb4',
    hair: hairColour('6RC'),
    style: 'long',
    dress: '#53284f',
    seed: 6,
  }),
  'portraits/ines': colourist({
    skin: '#e5b592',
    hair: hairColour('3N'),
    style: 'bun',
    dress: '#f4ece4',
    seed: 9,
  }),
  'portraits/maya': colourist({
    skin: '#8a5638',
    hair: hairColour('2N'),
    style: 'curls',
    dress: '#d3a04c',
    seed: 5,
  }),
  'portraits/nora': colourist({
    skin: '#f3d3be',
    hair: hairColour('9N'),
    style: 'bob',
    dress: '#8c3b56',
    seed: 5,
  }),
  'portraits/ruth': colourist({
    skin: '#f0c9b0',
    hair: '#c9c3be',
    style: 'bob',
    dress: '#2f2a3a',
    seed: 14,
  }),
  'portraits/talia': colourist({
    skin: '#c98f68',
    hair: hairColour('4RV'),
    style: 'long',
    dress: '#6d7f76',
    seed: 21,
  }),
};

/** What phones and browsers show for the app itself, written as PNG. */
export const launcher: Record<string, Drawing> = {
  appIcon: { size: [1024, 1024], draw: appIcon },
  adaptiveIcon: { size: [1024, 1024], draw: looseSign },
  splash: { size: [400, 400], draw: roundLogo },
};

/** Icons of our own, written as they are. */
export const vectors: Record<string, string> = {
  ...Object.fromEntries(Object.entries(badges).map(([name, svg]) => [`tiers/${name}`, svg])),
  DoorDashIcon: doorDash,
};
