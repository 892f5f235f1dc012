import { widgetPage } from './widgetPage';

it('hands a hostile token to the widget as it is, without letting it out of the script', () => {
  const token = `"});alert(1)</script><script>alert(2)//`;
  const [, script, ...others] = widgetPage('/widget.js', token, 160.3).split(/<\/?script>/);
  expect(others).toHaveLength(1);

  const PaymentSchedule = jest.fn();
  const document = { createElement: () => ({}), head: { append: (tag: { onload(): void }) => tag.onload() } };
  new Function('document', 'AfterPay', script!)(document, { Widgets: { PaymentSchedule } });
  expect(PaymentSchedule).toHaveBeenCalledWith(
    expect.objectContaining({ token, amount: { amount: '160.3', currency: 'USD' } }),
  );
});
