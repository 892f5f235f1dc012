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

import { linkedCode } from './linkedCode';
import type { Problem } from './nativeSide';
import { startPhone } from './nativeSide';
import { CUSTOMER, parameters } from './parameters';

const os = process.argv[2] === 'ios' ? 'ios' : 'android';
const FOLDER = process.argv[3] ?? '';
const HERMES = `node_modules/hermes-compiler/hermesc/${process.platform === 'darwin' ? 'osx' : 'linux64'}-bin/hermesc`;
/** Long enough for every answer and animation. */
const REST_MS = 2000;

const SCREENS = Object.values(routesOf)
  .flat()
  .filter((name) => !(name in routesOf));
const SIGN_IN: RouteName[] = [...routesOf[routes.AUTH_STACK], ...routesOf[routes.MAIN_AUTH_STACK]];
/** Without something bought, booked or sent they lead on at once. */
const PASSAGES: RouteName[] = [
  routes.CROSS_SELL_SCREEN,
  routes.APPOINTMENT_CONFIRMATION_SCREEN,
  routes.LOGIN_WITH_LINK_SCREEN,
];

let place = 'The start';
function fail(problem: Problem) {
  const { stack, componentStack = '' } = typeof problem === 'string' ? { stack: problem } : problem;
  console.error(`${place}: ${stack}${componentStack.split('\n', 5).join('\n')}`);
  process.exit(1);
}
process.on('uncaughtException', fail);

const { fileMetadata } = JSON.parse(readFileSync(join(FOLDER, 'metadata.json'), 'utf8'));
const file = join(FOLDER, fileMetadata[os].bundle);
const isTakenByHermes = promisify(execFile)(HERMES, ['-O0', '-w', '-emit-binary', '-out', '/dev/null', file]);

const text = readFileSync(file, 'utf8');
const script = new Script(text, { filename: os });
const code = linkedCode(os);
const backend = createBackend({ withControl: false });

const moduleWith = (exported: string) =>
  new RegExp(`exports(\\.|, ")${exported}\\b[^]*?^\\},(\\d+),\\[`, 'm').exec(text)![2]!;
const NAVIGATION = { go: moduleWith('openRoute'), ref: moduleWith('navigationRef') };

async function start(stored: object, awaited: string) {
  const phone = startPhone(script, {
    os,
    code,
    stored: { ...stored },
    isAllowed: true,
    send: backend.request,
    fail,
  });
  await phone.pass(REST_MS);
  if (!phone.texts().includes(awaited)) fail(`“${awaited}” isn’t there, only: ${phone.texts().join(' | ')}`);
  return phone;
}

async function visit(phone: ReturnType<typeof startPhone>, names: RouteName[]) {
  const { openRoute }: typeof import('../../src/navigation/go') = phone.module(NAVIGATION.go);
  const { navigationRef }: typeof import('../../src/navigation/navigationRef') = phone.module(NAVIGATION.ref);
  for (const name of names) {
    place = name;
    openRoute(name, { params: parameters[name] });
    await phone.pass(REST_MS);
    const shown = navigationRef.getCurrentRoute()?.name;
    if (shown !== name && !PASSAGES.includes(name)) fail(`${shown} shows in its place.`);
    openRoute(routes.TAB_NAVIGATOR, {});
    await phone.pass(REST_MS);
  }
}

async function walk() {
  await start({}, 'GET STARTED');
  const guest = await start({ isOnboardingDone: true }, 'HOME');
  await visit(
    guest,
    SCREENS.filter((name) => !isOfAccount(name)),
  );

  const signIn = await backend.request('/api/loginWithEmail', {
    method: 'POST',
    body: JSON.stringify(credentialsOf(CUSTOMER)),
  });
  const customer = await start(keptOf(await signIn.json()), 'HOME');
  await visit(
    customer,
    SCREENS.filter((name) => !SIGN_IN.includes(name)),
  );

  place = 'Hermes';
  await isTakenByHermes;
  console.log(`All ${SCREENS.length} screens open.`);
}
walk();
