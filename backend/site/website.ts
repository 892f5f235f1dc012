/*
 * Serves the website that the app opens, as one Hono router whose routes read and change the
 * customers, bags and subscriptions of a world. A middleware first finds the customer by the
 * session cookie; the handlers then do their work and either redirect or pass a page to show,
 * which has the template draw it. Buttons that send something post to the address of the page they
 * stand on, so a page's GET and POST routes belong together. The middleware has to be registered
 * before the routes that use the customer. Other hosts get a single parcel page.
 */
import type { Context } from 'hono';
import { Hono } from 'hono';
import { getCookie } from 'hono/cookie';

import type { Account } from '../customers/accounts';
import { cancel } from '../memberships/changes';
import { membershipPrice } from '../memberships/records';
import { memberships } from '../memberships/tiers';
import type { Tier } from '../memberships/tiers';
import { product, productsOfType } from '../products/catalogue';
import type { World } from '../server/world';
import { addToBag, bagOf } from '../shop/bag';
import { settleOpenVisits } from '../visits/benefits';

import { articles, blogPost, inApp, parcel } from './articles';
import { checkoutPage } from './checkout/page';
import { openTill, submit } from './checkout/till';
import { newPasswordPage, passwordSaved, SHORTEST_PASSWORD, usedPasswordLink } from './passwordPages';
import { mapPage, reviewPage, salonsPage } from './salonPages';
import { draw } from './template';
import type { Page } from './template';
import { webSessionOf } from './webSession';

/**
 * The world comes in with each request, as the second argument of fetch, so one router can serve
 * many worlds side by side. The customer is missing for anyone without a known session.
 */
type Site = { Bindings: { world: World }; Variables: { customer?: Account } };
type Visit<Path extends string = string> = Context<Site, Path>;

/**
 * The template writes the headers into the page for the tests to read. The content type is left
 * out because a form's body adds it by itself: it isn't among the headers the visit was given.
 */
const show = (visit: Visit, page: Page) => {
  const headers = visit.req.header();
  delete headers['content-type'];
  return visit.html(
    draw(page, { url: visit.req.url, headers, firstName: visit.var.customer?.profile.firstName }),
  );
};

/**
 * Whole amounts lose their cents: 12 becomes $12, while 12.5 becomes $12.50.
 */
const dollars = (amount: number) => `$${amount.toFixed(2).replace('.00', '')}`;

/**
 * Everyone without a session shares the bag of the world's one guest.
 */
const bagFor = ({ var: { customer }, env: { world } }: Visit) => bagOf(customer ?? world.guest);

/**
 * The keys serve both as routes and as links. The one with a parameter is a pattern that no link
 * can lead to, so the list of memberships leaves out paths with a colon.
 */
const MEMBERSHIP_PAGES: Record<string, { title: string; tier: Tier }> = {
  '/plenivo-plus': { title: 'Plenivo Plus', tier: 'plus' },
  '/plenivo-color-plus': { title: 'Plenivo Color+', tier: 'colorplus' },
  '/tressary/memberships/plenivo-pro': { title: 'Plenivo Pro', tier: 'pro' },
  '/tressary/memberships/plenivo-pro-plus': { title: 'Plenivo Pro+', tier: 'proplus' },
  '/tressary/memberships/plenivo-pro-plus-founder/:location': {
    title: 'Plenivo Pro+ Founders',
    tier: 'proplus',
  },
};

const SALON_LINKS = [
  { label: 'Get Pro+ at your salon', href: '/tressary/perennis-membership', isQuiet: true },
  { label: 'Book a visit', href: '/tressary/booking', isQuiet: true },
];

const PACKAGES = [
  { title: 'Roots Package', text: 'Five roots services, to use within six months', code: 'roots-package' },
  { title: 'Gloss Package', text: 'Three glosses, alone or after your color', code: 'gloss-package' },
];

/** The maker's own website, as far as the app shows it. */
export const website = new Hono<Site>();

website.use(async (visit, next) => {
  // Reading the cookie decodes it, so s%3Asession-7 arrives as s:session-7. The expected value is
  // decoded too, or the two would never match. An unknown session counts as none.
  const session = getCookie(visit, 'connect.sid');
  const { accounts } = visit.env.world;
  visit.set(
    'customer',
    session ? accounts.find((one) => decodeURIComponent(webSessionOf(one)) === session) : undefined,
  );
  await next();
});

for (const [path, page] of Object.entries(articles)) website.get(path, (visit) => show(visit, page));
// A post without a path belongs to the path named just before it, here the salon's review. Putting
// another route between the two would move it there.
website
  .get('/tressary/location-specific', (visit) => show(visit, salonsPage(visit.env.world.now())))
  .get('/map', (visit) => show(visit, mapPage(visit.req.query(), visit.env.world.now())))
  .get('/:salon{velmora-tressary-[^/]+}/review-us', (visit) =>
    show(visit, reviewPage(visit.req.param('salon'), visit.env.world.now())),
  )
  .post((visit) => show(visit, { title: 'Thank you!', lead: 'Your colorist will be delighted.' }));
website.get('/blog/*', (visit) => show(visit, blogPost));
website.get('/track/:number', (visit) => show(visit, parcel));
website.get('/podcasts/:episode', (visit) => {
  // The episode's address is all there is to go by: going-gray gets the title "Going gray".
  const words = visit.req.param('episode').replaceAll('-', ' ');
  return show(visit, {
    title: words.charAt(0).toUpperCase() + words.slice(1),
    lead: 'Twenty minutes about hair and everything under it: as long as your color takes.',
    picture: 'banner/salon',
    sections: [['In this episode', 'Our founder and a guest talk about the day they changed their color.']],
    actions: [{ label: 'More from our blog', href: '/blog/some-post', isQuiet: true }],
  });
});
website.on(
  'GET',
  ['/cart', '/shop', '/color-advisor', '/tressary/booking', '/tressary/perennis-membership'],
  (visit) => show(visit, inApp),
);
website.get('/untitled', (visit) => show(visit, { title: '', lead: 'This page has no title.' }));

website.on(['GET', 'POST'], '/reset-password', async (visit) => {
  const { world } = visit.env;
  const code = visit.req.query('code') ?? '';
  // Looking up the link doesn't use it up; redeeming does, and that waits until the password is
  // long enough. Someone who types seven characters gets the form again and can still use the same
  // link, while eight go through.
  if (!world.accountOfLink(code)) return show(visit, usedPasswordLink);
  if (visit.req.method === 'GET') return show(visit, newPasswordPage());
  const { password } = await visit.req.parseBody<{ password: string }>();
  if (password.length < SHORTEST_PASSWORD) return show(visit, newPasswordPage(true));
  world.redeemLink(code)!.password = password;
  return show(visit, passwordSaved);
});

website
  .get('/tressary/service-packages', (visit) =>
    show(visit, {
      title: 'Service Packages',
      lead: 'Book more, pay less.',
      picture: 'banner/salon',
      cards: PACKAGES.map(({ title, text, code }) => ({
        title,
        text,
        price: dollars(product(code).price),
        action: { label: 'Add to bag', sends: { code } },
      })),
    }),
  )
  .get('/shopping/glintly', (visit) =>
    show(visit, {
      title: 'Shop Glintly',
      lead: 'Color that you wash in, and that washes out.',
      cards: productsOfType('glintly').map(({ code, name, price }) => ({
        title: name,
        text: 'Lasts for about eight washes',
        picture: `product/glintly/${code}`,
        price: dollars(price),
        action: { label: 'Add to bag', sends: { code } },
      })),
    }),
  )
  .post('/:area{tressary|shopping}/:shop{service-packages|glintly}', async (visit) => {
    const { code } = await visit.req.parseBody();
    // The bag gets the code of the product found in the catalogue, not the text that was sent. The
    // page then posts add-cart, by which the app learns of the change once the page has loaded.
    addToBag(bagFor(visit), { code: product(String(code)).code, qty: 1, frequency: 0 });
    return show(visit, { title: 'It is in your bag', posts: 'add-cart' });
  })
  .get('/shopping/giftcard', (visit) =>
    show(visit, {
      title: 'Give great hair',
      lead: 'A gift card for the shop and for every salon. It never expires.',
      picture: 'banner/gift',
      actions: [
        { label: `Add to bag, ${dollars(product('gift-card').price)}`, sends: { code: 'gift-card' } },
      ],
    }),
  )
  .post('/shopping/giftcard', (visit) => {
    addToBag(bagFor(visit), { code: 'gift-card', qty: 1, frequency: 0 });
    return visit.redirect('/cart');
  });

website.get('/tressary/memberships', (visit) =>
  show(visit, {
    title: 'Memberships',
    lead: 'For everybody who colors more than once a year.',
    picture: 'banner/membership',
    cards: Object.entries(MEMBERSHIP_PAGES)
      .filter(([path]) => !path.includes(':'))
      .map(([path, { title, tier }]) => ({
        title,
        text: memberships[tier].perks[0]!.title!,
        price: dollars(membershipPrice(tier)),
        action: { label: 'See what you get', href: `${path}?embed=true`, isQuiet: true },
      })),
    actions: SALON_LINKS,
  }),
);

// Gives each membership its page and the POST that its "Join now" button sends. The chat and call
// links add to the address with an ampersand, so they count on a query being there, such as the
// embed=true that the list of memberships puts in its links.
for (const [path, { title, tier }] of Object.entries(MEMBERSHIP_PAGES)) {
  const { code, perks } = memberships[tier];
  website
    .get(path, (visit) =>
      show(visit, {
        title,
        lead: `${dollars(membershipPrice(tier))}, and you can leave when you like.`,
        picture: 'banner/membership',
        sections: perks.map((perk) => [perk.title ?? '', perk.subtitle ?? ''] as const),
        actions: [
          { label: 'Join now', sends: { code } },
          ...(tier === 'colorplus' || path.includes(':') ? [] : SALON_LINKS),
          { label: 'Chat with us', href: `${visit.req.url}&embedRedirect=chat`, isQuiet: true },
          { label: 'Call us', href: `${visit.req.url}&embedRedirect=tel15550100199`, isQuiet: true },
        ],
      }),
    )
    .post((visit) => {
      addToBag(bagFor(visit), { code, qty: 1, frequency: 0 });
      return visit.redirect('/cart');
    });
}

website
  .on(['GET', 'POST'], '/checkout', async (visit) => {
    const { customer } = visit.var;
    // Ordering needs a customer: the guest's bag, which the shop pages fill without a session,
    // can't be checked out here.
    if (!customer) return show(visit, { title: 'Please sign in to order' });
    const typed =
      visit.req.method === 'POST' ? await visit.req.parseBody<Record<string, string>>() : undefined;
    // An empty bag has been ordered already: by a second press, or a page that was loaded again.
    if (!bagOf(customer).lines.length) {
      return typed ? visit.redirect('/confirmation') : show(visit, { title: 'Your bag is empty' });
    }
    const till = openTill(customer, visit.req.query('type'), visit.env.world.now());
    // Undefined on a GET, when nothing has been typed; empty when the order went through;
    // otherwise it holds what is wrong, and the form is drawn again with the typed values. An
    // empty object is truthy, hence the count of its keys below.
    const problems = typed && submit(till, typed);
    if (problems && !Object.keys(problems).length) return visit.redirect('/confirmation');
    return show(visit, checkoutPage(till, typed, problems));
  })
  .get('/confirmation', (visit) => show(visit, { title: 'Thank you for your order' }))
  .get('/product/:code/review', (visit) =>
    show(visit, {
      title: 'How was it?',
      lead: 'Your review helps others to find their color.',
      actions: ['★★★★★', '★★★★', '★★★', '★★', '★'].map((label) => ({
        label,
        sends: { rating: String(label.length) },
        isQuiet: true,
      })),
    }),
  )
  .post((visit) => show(visit, { title: 'Thank you!', lead: 'Your review appears once we have read it.' }));

const REASONS = ['I have too much product', 'It costs too much', 'I go to a salon', 'Something else'];
/**
 * Each reason is a button that posts to the page's own address, so any route that shows this needs
 * a POST beside it. The handlers below cancel without reading the reason.
 */
const askWhy = (visit: Visit, title: string) =>
  show(visit, {
    title,
    lead: 'Before you go: what is the reason?',
    actions: REASONS.map((reason) => ({ label: reason, sends: { reason }, isQuiet: true })),
  });

/**
 * The empty entry stands for /dashboard/membership itself.
 */
const CANCEL_MEMBERSHIP = ['', '/cancel-reasons', '/cancel-plenivo-plus-reasons'].map(
  (path) => `/dashboard/membership${path}`,
);
website
  .get('/dashboard/membership/canceled', (visit) => show(visit, { title: 'Your membership ends' }))
  .get('/dashboard/welcome', (visit) => show(visit, { title: 'Your account' }))
  .on('GET', CANCEL_MEMBERSHIP, (visit) => askWhy(visit, 'Cancel your membership'))
  .on('POST', CANCEL_MEMBERSHIP, (visit) => {
    const isPlus = visit.req.path.endsWith('plenivo-plus-reasons');
    const { customer } = visit.var;
    // The address decides which membership is meant: the one ending in plenivo-plus-reasons
    // cancels only plus, the other two any tier but plus. Subscriptions without a tier are never
    // touched.
    const membership = customer?.subscriptions.find(
      ({ tier, status }) => tier && status === 'active' && isPlus === (tier === 'plus'),
    );
    // Without a match nothing changes, yet the redirect is the same, so pressing twice does no
    // harm. The visits are settled after the cancelation because their savings depend on what it
    // leaves of the membership.
    if (customer && membership) {
      cancel(membership, visit.env.world.now());
      settleOpenVisits(customer);
    }
    return visit.redirect(isPlus ? '/dashboard/welcome' : '/dashboard/membership/canceled');
  });

const SUBSCRIPTION = '/dashboard/subscriptions/edit-subscription/:id';
// Hono tells an address with a slash at its end from one without, so the redirect below has to end
// in the slash that this route has. The POST belongs to the cancel-reasons path named last.
website
  .get(`${SUBSCRIPTION}/`, (visit) => show(visit, { title: 'Your auto-delivery' }))
  .get(`${SUBSCRIPTION}/cancel-reasons`, (visit) => askWhy(visit, 'Cancel your auto-delivery'))
  .post((visit) => {
    // Ids are numbers, but the address gives text. Text that isn't a number becomes NaN, which
    // equals no id, so nothing is canceled.
    const id = Number(visit.req.param('id'));
    const subscription = visit.var.customer?.subscriptions.find((one) => one.id === id);
    if (subscription) {
      subscription.status = 'canceled';
      subscription.canceledAt = visit.env.world.now().toISOString();
    }
    return visit.redirect(`/dashboard/subscriptions/edit-subscription/${id}/`);
  });

// Can draw its page even if the error struck before the customer was set: the greeting is then
// left out.
website.onError((error, visit) => {
  console.error(error);
  return show(visit, { title: 'Something got tangled', lead: 'Please try again later.' });
});

// Also answers a known address that is asked for with a method it has no route for.
website.notFound((visit) =>
  show(visit, {
    title: 'This page has washed out',
    lead: 'We can not find what you were looking for.',
    actions: [{ label: 'Back to the start', href: '/' }],
  }),
);

/** Everybody else's websites. */
export const elsewhere = new Hono<Site>().get('*', (visit) => show(visit, parcel));
