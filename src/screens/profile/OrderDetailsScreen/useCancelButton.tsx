import { HeaderButton } from '@/components/Header';
import { useOutcomeToast } from '@/components/Toast';
import { useCancelOrder } from '@/data/queries/orders';
import { useLeave } from '@/navigation/useLeave';
import { useSetNavigationOptions } from '@/navigation/useSetNavigationOptions';
import { confirm } from '@/platform/confirm';
import { strings } from '@/text/strings';

const texts = strings.ORDER_HISTORY;

/** Puts "CANCEL ORDER" into the header, and tells whether that is under way. */
export function useCancelButton(orderId: number, isOffered: boolean) {
  const leave = useLeave();
  const { run, isRunning } = useCancelOrder();
  const report = useOutcomeToast();

  async function cancel() {
    const question = { title: texts.cancelOrder, message: texts.cancelOrderDescription };
    if (!(await confirm({ ...question, no: strings.NEVERMIND, yes: texts.cancelOrder, isDestructive: true })))
      return;
    if (report(await run(orderId), texts.cancelOrderToast)) leave();
  }

  useSetNavigationOptions({
    headerRight: () =>
      isOffered && (
        <HeaderButton
          title={texts.cancelOrder}
          accessibilityHint={texts.cancelOrderAccessibilityHint}
          disabled={isRunning}
          onPress={cancel}
        />
      ),
  });
  return isRunning;
}
