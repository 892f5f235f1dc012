/** Opens every screen of a phone's script, from a folder that `expo export` has filled, as a guest and as a customer. */
import { execFile } from 'node:child_process';
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { promisify } from 'node:util';
import { Script } from 'node:vm';

import { createBackend } from '../../backend/server/app';
import { isOfAccount } from '../../src/navigation/accountRoutes';
import type { RouteName } from '../../src/navigation/routeTree';
import { routesOf } from '../../src/navigation/routeTree';
import * as routes from '../../src/navigation/routes';
import { credentialsOf, keptOf } from '../signedIn';

import { isClaimed } from './androidClaims';
import { linkedCode } from './linkedCode';
import type { Problem } from './nativeSide';
import { startPhone } from './nativeSide';
import { CUSTOMER, parameters } from './parameters';

/**
 * Any argument other than ios, or none, means Android.
 */
const os = process.argv[2] === 'ios' ? 'ios' : 'android';
const FOLDER = process.argv[3] ?? '';
const HERMES = `node_modules/hermes-compiler/hermesc/${process.platform === 'darwin' ? 'osx' : 'linux64'}-bin/hermesc`;
/** Long enough for every answer and animation. */
const REST_MS = 2000;

const WEBSITE = 'https://www.velmora.example';

/**
 * The keys of routesOf are navigators, which also appear among the routes of other navigators.
 * Dropping them leaves the screens themselves.
 */
const SCREENS = Object.values(routesOf)
  .flat()
  .filter((name) => !(name in routesOf));
/**
 * Left out of the walk of a customer who has signed in.
 */
const SIGN_IN: RouteName[] = [...routesOf[routes.AUTH_STACK], ...routesOf[routes.MAIN_AUTH_STACK]];
/** Without something bought, booked or sent they lead on at once. */
const PASSAGES: RouteName[] = [
  routes.CROSS_SELL_SCREEN,
  routes.APPOINTMENT_CONFIRMATION_SCREEN,
  routes.LOGIN_WITH_LINK_SCREEN,
];

/**
 * What is being tried at the moment. Each step sets it before it starts, so that a failure can say
 * where it happened.
 */
let place = 'The start';
/**
 * Ends the whole process at the first problem. A component stack is cut to its first five lines.
 */
function fail(problem: Problem): never {
  const { stack, componentStack = '' } = typeof problem === 'string' ? { stack: problem } : problem;
  console.error(`${place}: ${stack}${componentStack.split('\n', 5).join('\n')}`);
  process.exit(1);
}
// Node also brings unhandled promise rejections here, which is why walk is called without a catch.
process.on('uncaughtException', fail);

const { fileMetadata } = JSON.parse(readFileSync(join(FOLDER, 'metadata.json'), 'utf8'));
const file = join(FOLDER, fileMetadata[os].bundle);
/**
 * Hermes compiles the bundle while the screens are walked, and the result is awaited at the end.
 * The output is thrown away: what counts is that it accepts the code.
 */
const isTakenByHermes = promisify(execFile)(HERMES, ['-O0', '-w', '-emit-binary', '-out', '/dev/null', file]);

const text = readFileSync(file, 'utf8');
/**
 * Compiled once and then run in a new context for each phone.
 */
const script = new Script(text, { filename: os });
const code = linkedCode(os);
const backend = createBackend({ withControl: false });

/**
 * Finds the number of the module that exports a name. The search starts at the export and stops at
 * the first line that closes a module after it: exports.openRoute followed by a line “},412,[”
 * gives 412.
 */
const moduleWith = (exported: string) =>
  new RegExp(`exports(\\.|, ")${exported}\\b[^]*?^\\},(\\d+),\\[`, 'm').exec(text)![2]!;
const NAVIGATION = { go: moduleWith('openRoute'), ref: moduleWith('navigationRef') };

/**
 * Each phone gets its own copy of what is stored, but all of them talk to the same backend.
 */
const phoneWith = (stored: object, isAllowed = true) =>
  startPhone(script, {
    os,
    code,
    stored: { ...stored },
    isAllowed,
    // A page meant for the browser would return to the app if Android had given the app that
    // address.
    browse: (url) => os === 'android' && isClaimed(url) && fail(`Android brings ${url} back to the app.`),
    send: backend.request,
    fail,
  });
type Phone = ReturnType<typeof phoneWith>;

/**
 * The text must equal one whole piece of text on the screen; a part of a longer one isn't enough.
 */
async function expectText(phone: Phone, text: string) {
  await phone.pass(REST_MS);
  if (!phone.texts().includes(text)) fail(`“${text}” isn’t there, only: ${phone.texts().join(' | ')}`);
}

async function visit(phone: Phone, names: RouteName[]) {
  // Both come from the script that runs in this phone, so they steer its navigation and not that
  // of another one.
  const { openRoute }: typeof import('../../src/navigation/go') = phone.module(NAVIGATION.go);
  const { navigationRef }: typeof import('../../src/navigation/navigationRef') = phone.module(NAVIGATION.ref);
  for (const name of names) {
    place = name;
    openRoute(name, { params: parameters[name] });
    await phone.pass(REST_MS);
    const shown = navigationRef.getCurrentRoute()?.name;
    // A screen that sends the user elsewhere counts as a failure, except for the passages.
    if (shown !== name && !PASSAGES.includes(name)) fail(`${shown} shows in its place.`);
    // Going back to the tabs lets each screen open from the same place, whatever the one before
    // did.
    openRoute(routes.TAB_NAVIGATOR, {});
    await phone.pass(REST_MS);
  }
}

/** What goes to the browser must stay there. */
async function openWebsite(phone: Phone) {
  place = 'The website';
  for (const page of ['SUPPORT & FAQ', 'TERMS & CONDITIONS', 'PRIVACY POLICY']) phone.press(page);
  phone.hear(`${WEBSITE}/blog/gray-hair`);
  // Gives the app time to hand the pages to the browser, where a claimed address ends the run.
  await phone.pass(REST_MS);
}

/** What a link opens that had to wait for her comes together with the question that follows each sign-in. */
async function signInAt(path: string, [opened, way]: [text: string, way: string]) {
  place = path;
  // This phone starts without permissions, unlike the others.
  const phone = phoneWith({ isOnboardingDone: true }, false);
  await phone.pass(REST_MS);
  phone.hear(WEBSITE + path);
  await expectText(phone, 'LOG IN');
  const { email, password } = credentialsOf('plus');
  phone.type('Email', email);
  phone.type('Password', password);
  // The typed values have to be rendered before the button is pressed.
  await phone.pass(REST_MS);
  phone.press('LOG IN');
  await expectText(phone, opened);
  phone.press(way);
  await expectText(phone, "Don't want to miss a thing?");
}

async function walk() {
  // With nothing stored the app begins with the onboarding; the next phone has it behind it and
  // begins at HOME.
  await expectText(phoneWith({}), 'GET STARTED');
  const guest = phoneWith({ isOnboardingDone: true });
  await expectText(guest, 'HOME');
  await visit(
    guest,
    SCREENS.filter((name) => !isOfAccount(name)),
  );

  // Signs in at the backend directly and starts the phone with what the app would have kept, so
  // the walk needs no form.
  const signIn = await backend.request('/api/loginWithEmail', {
    method: 'POST',
    body: JSON.stringify(credentialsOf(CUSTOMER)),
  });
  place = `The start of ${CUSTOMER}`;
  const customer = phoneWith(keptOf(await signIn.json()));
  await expectText(customer, 'HOME');
  await visit(
    customer,
    SCREENS.filter((name) => !SIGN_IN.includes(name)),
  );
  await openWebsite(customer);
  await signInAt('/cart', ['See all of your delivery options', 'CONTINUE']);
  await signInAt('/self-check-in?locationId=11', ['Ready for gorgeous hair color?', 'Close']);

  // Set before the wait, so that a refusal by Hermes isn't put down to the last screen.
  place = 'Hermes';
  await isTakenByHermes;
  console.log(`All ${SCREENS.length} screens open.`);
}
walk();
