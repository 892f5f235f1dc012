/*
 * Holds the CSS and the browser script that checkoutPage puts into the page as they are. The
 * script reads the form's current choices at once and after each change, then hides each data-for
 * part, written as name=value, whose choice is not made; if the form has no control of that name,
 * as with a customer without stored addresses, the part stays visible. It also shows the one
 * data-sum block for the chosen delivery: same-day with a tip of 4 gives tip-4, which must match
 * deliveryName in till.ts. Hidden fields are still sent.
 */
import { SAME_DAY_SHIPPING } from '../../orders/checkout';

/**
 * The first rule needs !important because .line, .choice, .fields and others set display
 * themselves, which would otherwise beat the browser's own style for hidden elements. A half field
 * is 6px short of half the row, so two of them and the 12px gap fill it exactly. The text contains
 * child selectors, so it has to be inserted unescaped.
 */
export const style = `
[hidden] { display: none !important; }
fieldset { min-width: 0; margin: 20px 0 0; padding: 0; border: 0; }
legend { margin-bottom: 8px; padding: 0; font: 700 12px/16px Figtree, sans-serif; letter-spacing: .04em;
  text-transform: uppercase; }
.box { padding: 4px 16px; border-radius: 10px; background: #fff; box-shadow: 0 1px 4px #3434341f; }
.box small { display: block; color: #666; font-size: 13px; line-height: 18px; }
.line, .choice { display: flex; align-items: center; gap: 12px; padding: 12px 0; font-size: 15px; line-height: 20px; }
.line + .line, .box > .choice + .choice { border-top: 1px solid #eaeaea; }
.line > span, .choice > span { flex: 1; min-width: 0; overflow-wrap: anywhere; }
.line em, .choice em { font-style: normal; }
.choice { cursor: pointer; }
.choice em { color: #666; font-size: 13px; }
.choice input { width: 20px; height: 20px; margin: 0; accent-color: #911885; }
.line img { width: 56px; height: 56px; border-radius: 6px; background: #f8eef7; object-fit: cover; }
.tips { display: flex; flex-wrap: wrap; justify-content: space-between; }
.tips > small { width: 100%; }
.tips .choice { gap: 6px; }
.fields { display: flex; flex-wrap: wrap; gap: 12px; padding: 12px 0 16px; }
.field { width: 100%; }
.field.half { width: calc(50% - 6px); }
.box > .problem { margin: 0 0 12px; }
.alert { padding: 12px 16px; border-radius: 6px; background: #ffdede; color: #a3001b; font-size: 14px; line-height: 20px; }
[data-sum] { padding: 8px 0; }
.amount { display: flex; justify-content: space-between; padding: 3px 0; font-size: 15px; }
.amount.saving span + span { color: #3f7d20; }
.amount.total { margin-top: 8px; padding-top: 10px; border-top: 1px solid #eaeaea; font-size: 20px; font-weight: 700; }
.instalments { display: flex; margin: 12px 0 8px; padding: 10px 0; border-radius: 6px; background: #d7f0e6;
  list-style: none; text-align: center; }
.instalments li { flex: 1; font-size: 14px; }
.checkout .button { margin-top: 24px; padding: 16px; }
.checkout .button:disabled { opacity: .6; }
.assurance { margin-top: 12px; color: #666; font-size: 12px; line-height: 18px; text-align: center; }
`;

/** Shows the fields and sums that belong to what is chosen, and leads to the first problem. */
export const script = `
(() => {
  const form = document.querySelector('.checkout');
  const follow = () => {
    const chosen = new FormData(form);
    for (const part of form.querySelectorAll('[data-for]')) {
      const [name, value] = part.dataset.for.split('=');
      part.hidden = Boolean(form.elements[name]) && chosen.get(name) !== value;
    }
    const sum = chosen.get('shipping') === '${SAME_DAY_SHIPPING}' ? 'tip-' + chosen.get('tip') : 'standard';
    for (const part of form.querySelectorAll('[data-sum]')) part.hidden = part.dataset.sum !== sum;
  };
  follow();
  form.addEventListener('change', follow);
  form.elements.expiration?.addEventListener('input', ({ target }) => {
    const digits = target.value.replace(/\\D/g, '').slice(0, 4);
    target.value = digits.length > 2 ? digits.slice(0, 2) + '/' + digits.slice(2) : digits;
  });
  form.addEventListener('submit', () => (form.querySelector('button').disabled = true));
  addEventListener('pageshow', () => (form.querySelector('button').disabled = false));
  addEventListener('load', () => {
    const problem = form.querySelector('.problem');
    if (problem) scrollTo(0, problem.offsetTop - innerHeight / 2);
  });
})();`;
