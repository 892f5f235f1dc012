/*
 * Joins the native sources of the packages linked for one phone into a single text. The
 * autolinking command names the packages, and their files are then read from node_modules.
 */
import { execFileSync } from 'node:child_process';
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

const NATIVE_CODE = { android: /\.(kt|java|cpp|h)$/, ios: /\.(swift|mm?|cpp|h)$/ };

/** The native code of all packages that a build for this phone links. */
export function linkedCode(os: keyof typeof NATIVE_CODE) {
  const autolinking = (command: string) =>
    JSON.parse(
      execFileSync('node_modules/.bin/expo-modules-autolinking', [command, '--platform', os, '--json'], {
        encoding: 'utf8',
      }),
    );
  const expoModules: { packageName: string }[] = autolinking('resolve').modules;
  const packages = [
    'react-native',
    ...Object.keys(autolinking('react-native-config').dependencies),
    ...expoModules.map(({ packageName }) => packageName),
  ];
  // Reads whole folders with all that is nested in them, and keeps files by their ending. The
  // paths hold only when run from the project's root.
  return packages
    .map((name) => join('node_modules', name))
    .flatMap((folder) =>
      readdirSync(folder, { encoding: 'utf8', recursive: true }).map((file) => join(folder, file)),
    )
    .filter((file) => NATIVE_CODE[os].test(file))
    .map((file) => readFileSync(file, 'utf8'))
    .join('\n');
}
