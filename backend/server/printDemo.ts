/*
 * Prints the local address, the shared password and one line per demo persona, with e-mails padded
 * to align the descriptions.
 */
import { DEMO_PASSWORD, emailOf } from '../customers/persona';
import { storyPersonas } from '../customers/storyPersonas';

console.log(
  `\n  Velmora: http://localhost:${process.env.PORT}\n\n  Sign in with the password ${DEMO_PASSWORD} as`,
);
for (const persona of storyPersonas) console.log(`    ${emailOf(persona).padEnd(32)}${persona.about}`);
