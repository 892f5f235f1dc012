/*
 * Holds the texts of the website's fixed pages as plain data, with no logic or markup around them
 * apart from a small map for the survey's buttons. Pages with a fixed address are keyed by path,
 * so a lookup needs the exact key, with its leading slash and without one at the end; any other
 * path gives undefined. The pages exported by themselves have no path here, and whoever imports
 * them decides where they appear. Sections are pairs of heading and text, and their order in the
 * list is the order given to the template.
 */
import type { Page } from './template';

/**
 * Links are paths within the site. Neither this one nor the booking path has an entry among the
 * articles, so both have to be answered elsewhere; renaming a path there means changing it here,
 * and the type of a plain string won't point out a link that leads nowhere.
 */
const SHOP = { label: 'Shop color', href: '/shop' };
/**
 * The start page spreads this into a new object to add isQuiet, so the shared link itself stays
 * unmarked and can be used as a normal button on another page.
 */
const BOOK = { label: 'Book a visit', href: '/tressary/booking' };

/** Pages that read the same for everybody, by path. */
export const articles: Record<string, Page> = {
  '/': {
    title: 'Color that is yours',
    lead: 'Salon color, mixed for your hair: at your door, or in our chairs.',
    picture: 'banner/color',
    actions: [SHOP, { ...BOOK, isQuiet: true }],
  },
  '/about/terms': {
    title: 'Terms and Conditions',
    lead: 'The short version: we send what you order, and you can stop whenever you like.',
    sections: [
      [
        'Orders',
        'An order counts once we confirm it by e-mail. Until it is packed you can cancel it in the app.',
      ],
      ['Prices', 'You pay the price shown in your bag. Tax and shipping are listed before you pay.'],
      [
        'Auto-delivery',
        'We renew it at the interval you choose. You can skip, change or end it up to the day before it ships.',
      ],
      [
        'Salon visits',
        'Please cancel at least 24 hours ahead. After that we charge a late cancellation fee.',
      ],
      ['Returns', 'Not happy with your color? Tell us within 30 days and we make it right.'],
    ],
  },
  '/privacy': {
    title: 'Privacy Policy',
    lead: 'Your hair, your data.',
    sections: [
      [
        'What we keep',
        'Your name, address and orders, what you told us about your hair, and photos of your visits.',
      ],
      ['What it is for', 'To mix your color, to ship it, and to remind you when your roots show.'],
      ['Who sees it', 'Our colorists and those who deliver and charge your orders. Nobody buys it.'],
      [
        'Your choice',
        'Ask for a copy, correct it, or delete your account: all of it can be done in the app.',
      ],
    ],
  },
  '/faq': {
    title: 'Questions, answered',
    isFolded: true,
    sections: [
      [
        'How do I find my shade?',
        'Take the color quiz. It takes three minutes, and a colorist checks the result.',
      ],
      ['Does it cover gray?', 'Yes, all of it. Tell us how much gray you have and we adjust the mix.'],
      ['How often should I color?', 'Every four to six weeks for roots; a gloss in between keeps the shine.'],
      [
        'Is one kit enough?',
        'For hair down to the shoulders. Longer or very thick hair takes an extra tube.',
      ],
      [
        'Can I change my auto-delivery?',
        'At any time: the date, the shade, the address, or whether it comes at all.',
      ],
    ],
    actions: [{ label: 'Back to the start', href: '/', isQuiet: true }],
  },
  '/delete-account': {
    title: 'Delete your account',
    lead: 'We are sorry to see you go.',
    sections: [
      [
        'What is deleted',
        'Your profile, your photos and your shade. Auto-deliveries and memberships end at once.',
      ],
      ['What stays', 'Invoices, for as long as the law asks for them.'],
      ['How to do it', 'In the app, open your profile and choose "Delete account".'],
    ],
  },
  '/afterpay': {
    title: 'Pay in four',
    lead: 'Your color now, the bill in four parts.',
    sections: [
      ['1. Choose Afterpay', 'When you pay for your bag. Approval takes a moment.'],
      ['2. Pay a quarter', 'The first payment is due today.'],
      ['3. Take your time', 'Three more follow, two weeks apart. There is no interest.'],
    ],
  },
  '/reviews': {
    title: 'What customers say',
    lead: '4.8 of 5 stars',
    cards: [
      { title: '★★★★★ Nobody believes it is a kit', text: 'Dana, 5N Chestnut', picture: 'portrait/Dana' },
      { title: '★★★★★ My gray is gone', text: 'Ruth, 6RC Copper', picture: 'portrait/Ruth' },
      { title: '★★★★☆ Quick, and it lasts', text: 'Ines, 4N Umber', picture: 'portrait/Ines' },
    ],
  },
  '/chromelles': {
    title: 'Meet the Chromelles',
    lead: 'Pure pigment drops that turn your color warmer, cooler or bolder.',
    picture: 'banner/sale',
    sections: [['Which one is yours?', 'Answer a few questions about your hair and we tell you.']],
    actions: [{ label: 'Ask the color advisor', href: '/color-advisor' }],
  },
  '/survey': {
    title: 'One quick question',
    lead: 'How happy are you with your color?',
    actions: ['Very happy', 'Mostly', 'Not yet'].map((label) => ({
      label,
      href: '/survey/thanks',
      isQuiet: true,
    })),
  },
  '/survey/thanks': { title: 'Thank you!' },
};

/**
 * The same words for every parcel: "tomorrow" and "this morning" are fixed text, not worked out
 * from an order or a date. A page that shows real progress would need its values passed in, since
 * this object is shared by all who import it and must not be changed for one customer.
 */
export const parcel: Page = {
  title: 'Your parcel is on its way',
  lead: 'It should be with you tomorrow.',
  sections: [
    ['Packed', 'Your color was mixed and packed.'],
    ['On the road', 'It left the sorting center this morning.'],
  ],
};

/** What the app has screens of its own for. */
export const inApp: Page = {
  title: 'Continue in the app',
  lead: 'Your bag, the shop and your visits are all there.',
};

/**
 * One post that stands by itself, without a path or an id to tell it from others. The title counts
 * the sections, so adding or removing a tip means changing "Five" as well. Its button writes out
 * the shop's path again instead of using SHOP, because the label differs; when that path changes,
 * both places need it.
 */
export const blogPost: Page = {
  title: 'Five ways to keep your color',
  lead: 'Fresh color fades fastest in its first week. Here is what our colorists do about it.',
  picture: 'banner/gloss',
  sections: [
    ['Wait two days', 'Give the pigment time to settle before the first wash.'],
    ['Wash cooler', 'Hot water opens the hair and lets color out. Lukewarm does the job.'],
    ['Less is more', 'Every other day is enough. Dry shampoo takes care of the rest.'],
    ['Mind the sun', 'It bleaches hair as it does curtains. Wear a hat.'],
    ['Gloss in between', 'Ten minutes every three weeks bring back shine and tone.'],
  ],
  actions: [{ label: 'See our glosses', href: '/shop' }],
};
