import { Colors } from '@/components/tokens';

const CONTAINER = 'afterpay-widget-container';

/** As JSON alone, a text could still end the script that it stands in. */
const inScript = (value: unknown) => JSON.stringify(value).replaceAll('<', '\\u003c');

/** The page on which the vendor's script draws when which part of an amount is due. */
export function widgetPage(scriptUrl: string, token: string, amount: number) {
  const options = {
    target: `#${CONTAINER}`,
    locale: 'en-US',
    amount: { amount: String(amount), currency: 'USD' },
    token,
  };
  return `<!doctype html>
<html lang="en">
  <head>
    <meta name="viewport" content="width=device-width, initial-scale=1, maximum-scale=1, user-scalable=no" />
  </head>
  <body style="margin: 0; background: ${Colors.uiColor11}">
    <div id="${CONTAINER}"></div>
    <script>
      const script = document.createElement('script');
      script.src = ${inScript(scriptUrl)};
      script.onload = () => new AfterPay.Widgets.PaymentSchedule(${inScript(options)});
      document.head.append(script);
    </script>
  </body>
</html>`;
}
