/*
 * Adds a persona whose name picks the longest list in createPaymentMethods.
 */
import type { Persona } from '../customers/persona';

export const paymentPersonas: Persona[] = [
  {
    id: 1170,
    name: 'wallet',
    firstName: 'Wanda',
    lastName: 'Ellis',
    about: 'a declined card that pays two auto-deliveries, and many other ways to pay',
  },
];
