/*
 * Checks which addresses count as the confirmation page, and how the checkout's own address is
 * built.
 */
import { checkoutAddress, isConfirmationPage } from './checkoutPages';

// The refused addresses carry the right one in a query, in a path or before an @, or lengthen its
// host.
it.each([
  ['https://www.velmora.example/confirmation', true],
  ['https://www.velmora.example/confirmation/12?utm_source=mail', true],
  ['https://www.velmora.example/faq?next=https://www.velmora.example/confirmation', false],
  ['https://pay.example/confirmation', false],
  ['https://pay.example/www.velmora.example/confirmation', false],
  ['https://www.velmora.example@pay.example/confirmation', false],
  ['https://not-www.velmora.example/confirmation', false],
])('%s ends the checkout: %s', (url, expected) => expect(isConfirmationPage(url)).toBe(expected));

// Left unencoded, the & and # would cut the type short.
it.each([
  [undefined, '/checkout'],
  ['card&x=1#', '/checkout?type=card%26x%3D1%23'],
])('opens the type %s at %s', (type, path) =>
  expect(checkoutAddress(type)).toBe(`https://www.velmora.example${path}`),
);
