/*
 * Checks the icon markup for the size and colour that tinting relies on, and the chevron's crop.
 */
import { svgIcons } from './svgIcons';

/**
 * PAYMENT is a nested object, so its card is added by hand below; PLENIVO_PLUS has colours of its
 * own.
 */
const { PAYMENT, PLENIVO_PLUS, ...tinted } = svgIcons;

test.each(Object.entries({ ...tinted, 'PAYMENT.card': PAYMENT.card }))(
  '%s is a document with a size that takes the current colour',
  (_name, markup) => {
    expect(markup).toMatch(/^<svg [^>]*width="\d+" height="\d+"[^>]*>.*<\/svg>$/s);
    expect(markup).toContain('currentColor');
  },
);

test('the chevron is half as wide as high, the Plus badge keeps its colours', () => {
  expect(svgIcons.CHEVRON_RIGHT).toMatch(/width="12" height="24"/);
  expect(svgIcons.CHEVRON_RIGHT).toMatch(/viewBox="72 0 128 256"/);
  expect(PLENIVO_PLUS).not.toContain('currentColor');
});
