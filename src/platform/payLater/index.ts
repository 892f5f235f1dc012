import type { NativeModule } from 'react-native';
import { NativeEventEmitter } from 'react-native';
import { create } from 'zustand';

import { nativeModule } from '../nativeModule';

interface AfterpayModule {
  configure(options: object): Promise<void>;
  openCheckout(token: string): Promise<void>;
}

/** One of the two comes when the vendor's checkout closes. */
interface CheckoutEvents {
  /** The back end makes a payment method of the token. */
  onCheckoutSuccess: (event: { token: string }) => void;
  onCheckoutCancel: (event: { error?: string }) => void;
}

const vendor = () => nativeModule<AfterpayModule>('AfterpayModule');
const listeners = new Set<CheckoutEvents>();

/** The agreement that the app's own sheet asks about, while it is open. A component of the checkout draws it. */
export const usePayLaterSheet = create<{ token?: string }>(() => ({}));

export async function configurePayLater() {
  await vendor()?.configure({});
}

/** Asks for a billing agreement in the vendor's own checkout or, where that isn't linked, on a sheet of the app's. */
export async function openPayLaterCheckout(token: string) {
  const module = vendor();
  if (module) await module.openCheckout(token);
  else usePayLaterSheet.setState({ token });
}

export function answerPayLaterSheet(isApproved: boolean) {
  const { token } = usePayLaterSheet.getState();
  if (!token) return;
  usePayLaterSheet.setState({ token: undefined });
  for (const { onCheckoutSuccess, onCheckoutCancel } of listeners) {
    if (isApproved) onCheckoutSuccess({ token });
    else onCheckoutCancel({ error: '' });
  }
}

/** Gives the way to stop listening. */
export function listenToPayLater(events: CheckoutEvents) {
  const source = nativeModule<NativeModule>('AfterpayEventHandler');
  const emitter = source && new NativeEventEmitter(source);
  const subscriptions = Object.entries(events).map(([name, hear]) => emitter?.addListener(name, hear));
  listeners.add(events);
  return () => {
    listeners.delete(events);
    for (const subscription of subscriptions) subscription?.remove();
  };
}
