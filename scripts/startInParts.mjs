import { createHash } from 'node:crypto';
import { readFileSync, unlinkSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

const PARTS = 5;
/** Has V8 compile the functions of a script while it arrives, beside the page's own thread, not one by one as they run. */
const COMPILE_AHEAD = '//# allFunctionsCalledOnLoad\n';

/**
 * Cuts the script that starts an exported web build into parts that the browser compiles side by side. They only define
 * modules: what runs them is a last, tiny script. It stands at the bottom of every stack, and each error that is
 * thrown and caught at the start has the browser read that script once more.
 */
export function startInParts(folder) {
  const page = join(folder, 'index.html');
  const html = readFileSync(page, 'utf8');
  const [sharedTag = '', shared] =
    html.match(/<script src="([^"]*\/__common-\w+\.js)" defer><\/script>/) ?? [];
  const [tag, address] = html.match(/<script src="([^"]*\/index-\w+\.js)" defer><\/script>/);
  const file = join(folder, address);
  // One module a line, then the calls that run the first ones.
  const lines = readFileSync(file, 'utf8').split('\n');
  const modules = lines.filter((line) => !line.startsWith('__r('));
  const calls = lines.filter((line) => line.startsWith('__r('));

  if (shared) calls.push(beforeLaterScripts(shared));

  const scripts = [...inParts(modules).map((part) => COMPILE_AHEAD + part), calls.join('\n')];
  const tags = scripts.map((script) => {
    const name = (path) =>
      path.replace(/index-\w+\.js$/, `start-${createHash('md5').update(script).digest('hex')}.js`);
    writeFileSync(name(file), script);
    return tag.replace(address, name(address));
  });
  unlinkSync(file);
  writeFileSync(page, html.replace(sharedTag, '').replace(tag, [...tags, ...fontTags(modules)].join('')));
}

/** The fonts that the start names come beside its scripts, not once the first text needs them. */
const fontTags = (modules) =>
  (modules.join('').match(/"\/assets\/[^"]+\.ttf"/g) ?? []).map(
    (address) => `<link rel="preload" href=${address} as="font" crossorigin>`,
  );

/** Expo has the page load what the later scripts share. The start needs none of it: it comes with the first of them. */
const beforeLaterScripts = (address) =>
  `{const load=__loadBundleAsync;__loadBundleAsync=(path)=>load("${address}").then(()=>load(path))}`;

function inParts(lines) {
  const size = lines.join('\n').length / PARTS;
  const parts = Array.from({ length: PARTS }, () => '');
  let length = 0;
  for (const line of lines) {
    parts[Math.min(Math.floor(length / size), PARTS - 1)] += `${line}\n`;
    length += line.length + 1;
  }
  return parts;
}
