/*
 * Holds demo content: banners, pictures by number and the notifications a customer starts with. A
 * site message is either HTML or, where its topics include "json-msg", a JSON text built by banner
 * from a picture and two buttons. Picture addresses begin with /site/, and the back end puts its
 * own origin in front when an API answer carries them, also inside that JSON text. Notifications
 * are made for a given time, so they are equally old whatever clock a world runs on.
 */
import type { Notification, SiteMessage } from '@/data/records/customer';

import type { Persona } from '../customers/persona';
import { noonIn } from '../server/days';

/**
 * For a banner, the order of two buttons matters: the first is marked as primary and also lends
 * its link to the picture.
 */
type Button = { name: string; deeplink: string };

/** The picture leads where the first button does. */
const banner = (name: string, first: Button, second: Button) =>
  JSON.stringify({
    imageUrl: `/site/pictures/banner/${name}.svg`,
    cta: { deeplink: first.deeplink, campaign: name },
    buttons: [{ ...first, isPrimary: true }, second],
  });

/** Banners that the maker's editors would write, by the topics of the places that show them. */
export const siteMessages: SiteMessage[] = [
  {
    id: 1,
    topics: 'mobile-home',
    message: '<b>Gray season?</b> Members save 15% on every kit. <a href="velmora://shop">Shop now</a>',
  },
  {
    id: 2,
    topics: 'mobile-home',
    message: 'Roots showing? <a href="velmora://tressary/booking">Book a 45-minute visit</a>',
  },
  {
    id: 3,
    topics: 'mobile-shop',
    message: 'Free shipping from $60. <a href="velmora://shop">See what is new</a>',
  },
  {
    id: 4,
    topics: 'mobile-membership',
    message: 'Bring a friend and you both get $15.',
  },
  {
    id: 5,
    topics: 'mobile-visit-us',
    message: 'New hours: open until 7 pm on weekdays.',
  },
  { id: 20, topics: 'mobile-booking', message: 'Booking on a weekday? Take 15% off with <b>WEEKDAY15</b>.' },
  {
    id: 6,
    topics: 'mobile-banner,shop,json-msg',
    message: banner(
      'color',
      { name: 'Shop color', deeplink: 'velmora://product/brevane' },
      // Also open to guests, unlike links to the quiz itself, to which it leads whoever has no shade yet.
      { name: 'Find my shade', deeplink: 'velmora://shop/hair-color' },
    ),
  },
  {
    id: 7,
    topics: 'mobile-banner,gift-shop,json-msg',
    message: banner(
      'gift',
      { name: 'Give a card', deeplink: 'velmora://giftcard' },
      { name: 'See all gifts', deeplink: 'velmora://shop' },
    ),
  },
];

/** Pictures that records name by number. */
export const mediaObjects = {
  1: { url: '/site/pictures/product/brevane/brevane.svg' },
  2: { url: '/site/pictures/product/gloss/gloss-caramel.svg' },
};

/** Newest first. */
export function createNotifications({ name }: Persona, now: Date): Message[] {
  // A persona without a name, or the one named "new", starts with an empty list, which callers can
  // loop over without a check.
  if (!name || name === 'new') return [];
  return [
    {
      id: 'roots',
      title: 'Your roots are calling',
      message: 'It has been four weeks. Order your next color, or book a roots service.',
      deepLink: 'velmora://shop',
      sentAt: noonIn(-1, now),
      expiresAt: noonIn(30, now),
    },
    {
      id: 'shipped',
      title: 'Your order is on its way',
      message: 'Your color will be with you in two days.',
      deepLink: 'velmora://dashboard/orders',
      sentAt: noonIn(-4, now),
      expiresAt: noonIn(30, now),
      readAt: noonIn(-3, now),
    },
    {
      id: 'welcome',
      title: 'Welcome to Velmora',
      message: 'Tell us about your hair and find your shade.',
      deepLink: 'velmora://quiz/advisor_v2',
      sentAt: noonIn(-60, now),
      expiresAt: noonIn(60, now),
      readAt: noonIn(-59, now),
    },
  ];
}

/** A notification as it travels: its dates are texts. */
export type Message = Omit<Notification, 'sentAt' | 'expiresAt' | 'readAt'> & {
  /**
   * Made by noonIn: if now is 10 May in UTC, the "roots" notification was sent on 9 May at noon
   * UTC, "shipped" on 6 May.
   */
  sentAt: string;
  expiresAt: string;
  /**
   * Missing until the notification is read. Of the three above, "roots" starts out unread, and
   * marking it fills this in.
   */
  readAt?: string;
};
