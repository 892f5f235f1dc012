/*
 * Prints how to sign in to the demo: the address, the shared password and a line for each persona,
 * padded so that the descriptions line up.
 */
import { DEMO_PASSWORD, emailOf, personas } from './demo/accounts';

console.log(
  `\n  Velmora: http://localhost:${process.env.PORT}\n\n  Sign in with the password ${DEMO_PASSWORD} as`,
);
for (const persona of personas) console.log(`    ${emailOf(persona).padEnd(32)}${persona.about}`);
