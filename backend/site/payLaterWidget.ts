/** Stands in for the script of the pay-later vendor: it draws four payments, two weeks apart. */
export const payLaterWidget = `
function PaymentSchedule({ target, locale, amount: { amount, currency } }) {
  const money = (cents) => (cents / 100).toLocaleString(locale, { style: 'currency', currency });
  const total = Math.round(Number(amount) * 100);
  const share = Math.round(total / 4);

  const add = (parent, tag, style, text = '') => {
    const element = parent.appendChild(document.createElement(tag));
    element.style.cssText = style;
    element.textContent = text;
    return element;
  };
  const card = add(document.querySelector(target), 'section',
    'padding:24px;border-radius:10px;background:#fff;color:#343434;font:16px/24px system-ui,sans-serif');
  add(card, 'h2', 'margin:0 0 8px;font-size:16px', 'Your 4 interest-free payments');
  const list = add(card, 'ol', 'margin:0;padding:0;list-style:none');
  for (let index = 0; index < 4; index += 1) {
    const row = add(list, 'li', 'display:flex;align-items:center;gap:12px;padding:16px 0;border-bottom:1px solid #e0e0e0');
    add(row, 'span', 'width:22px;height:22px;border:1px solid #343434;border-radius:50%;' +
      'background:conic-gradient(#b2fce4 ' + (index + 1) * 25 + '%,#fff 0)');
    add(row, 'span', 'flex:1', index ? 'In ' + index * 2 + ' weeks' : 'Today');
    add(row, 'b', '', money(index < 3 ? share : total - 3 * share));
  }
  add(card, 'p', 'margin:16px 0 0;text-align:right', 'Total ' + money(total));
}
window.AfterPay = { Widgets: { PaymentSchedule } };
`;
