/** Starts the scripts of both phones from a folder that `expo export` has filled, and reads what they draw. */
import { execFileSync } from 'node:child_process';
import { once } from 'node:events';
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

import { createBackend } from '../../backend/server/app';
import { credentialsOf, keptOf } from '../signedIn';

import type { Problem } from './nativeSide';
import { startApp } from './nativeSide';

const [, , FOLDER = ''] = process.argv;
/**
 * The path is relative, as are those below, so the check has to be started from the folder that
 * holds node_modules.
 */
const HERMES = `node_modules/hermes-compiler/hermesc/${process.platform === 'darwin' ? 'osx' : 'linux64'}-bin/hermesc`;
const NATIVE_CODE = { android: /\.(kt|java|cpp|h)$/, ios: /\.(swift|mm?|cpp|h)$/ };

/**
 * Runs in this process: the phones' requests go straight to backend.request, without a port.
 */
const backend = createBackend({ withControl: false });
const signIn = await backend.request('/api/loginWithEmail', {
  method: 'POST',
  body: JSON.stringify(credentialsOf('plus')),
});
/**
 * A device without stored data must reach the slides, and one that keeps a sign-in must reach the
 * home tab.
 */
const STARTS = [
  { stored: {}, awaited: 'GET STARTED' },
  { stored: keptOf(await signIn.json()), awaited: 'PLUS MEMBER' },
];

/** The native code of all packages that a build for this phone links. */
function linkedCode(os: keyof typeof NATIVE_CODE) {
  const autolinking = (command: string) =>
    JSON.parse(
      execFileSync('node_modules/.bin/expo-modules-autolinking', [command, '--platform', os, '--json'], {
        encoding: 'utf8',
      }),
    );
  const expoModules: { packageName: string }[] = autolinking('resolve').modules;
  // A package may stand in both lists. Reading it twice does no harm, as the text is only searched
  // for declarations.
  const packages = [
    'react-native',
    ...Object.keys(autolinking('react-native-config').dependencies),
    ...expoModules.map(({ packageName }) => packageName),
  ];
  return packages
    .map((name) => join('node_modules', name))
    .flatMap((folder) =>
      readdirSync(folder, { encoding: 'utf8', recursive: true }).map((file) => join(folder, file)),
    )
    .filter((file) => NATIVE_CODE[os].test(file))
    .map((file) => readFileSync(file, 'utf8'))
    .join('\n');
}

const { fileMetadata } = JSON.parse(readFileSync(join(FOLDER, 'metadata.json'), 'utf8'));
for (const os of ['android', 'ios'] as const) {
  const file = join(FOLDER, fileMetadata[os].bundle);
  // The output is thrown away: what counts is that Hermes accepts the script, since execFileSync
  // throws when the compiler fails. The script itself runs in Node below.
  execFileSync(HERMES, ['-O0', '-w', '-emit-binary', '-out', '/dev/null', file]);

  const script = readFileSync(file, 'utf8');
  const code = linkedCode(os);
  const fail = (problem: Problem) => {
    // A plain text takes the place of the stack. Of the component stack only the first five lines
    // are printed.
    const { stack, componentStack = '' } = typeof problem === 'string' ? { stack: problem } : problem;
    console.error(`\n${os}: ${stack}${componentStack.split('\n', 5).join('\n')}`);
    process.exit(1);
  };
  for (const { stored, awaited } of STARTS) {
    // Each drawing replaces the one before, so the check after the wait sees just the last screen.
    let drawn: string[] = [];
    startApp(script, { os, code, stored, send: backend.request, draw: (texts) => (drawn = texts), fail });
    // Node has nothing left to do once the app has come to rest.
    await once(process, 'beforeExit', { signal: AbortSignal.timeout(60_000) }).catch(() =>
      fail('The app is still busy a minute after its start.'),
    );
    // One drawn text has to equal the awaited one in full; a longer text that contains it isn't
    // enough.
    if (!drawn.includes(awaited)) fail(`“${awaited}” isn’t there, only: ${drawn.join(' | ')}`);
  }
}
// Reached only when no start has failed, because fail ends the process with code 1.
console.log('\nBoth phones draw the slides, and the home tab of a customer.');
