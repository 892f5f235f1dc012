import type { Persona } from '../customers/persona';

export const subscriptionPersonas: Persona[] = [
  {
    id: 1260,
    name: 'regular',
    firstName: 'Regina',
    lastName: 'Moss',
    about: 'three auto-deliveries: a full box, Glintly, and one paid by Afterpay',
    prepare(account) {
      account.credits = 12.5;
      account.paymentMethods.push({
        paymentProfileId: 12601,
        paymentGateway: 'afterpay',
        displayName: 'Afterpay',
      });
      const oneTime = account.subscriptions[0]!.lines.find(({ code }) => code === 'detangling-brush')!;
      oneTime.attachedToSubscription = false;
    },
  },
];
