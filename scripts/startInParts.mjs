import { createHash } from 'node:crypto';
import { readFileSync, unlinkSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

const PARTS = { data: 4, screens: 2 };
/** An export of `src/app/start.ts`, by which that module is found. */
const DATA_MARK = /\.firstScreenFound=/;
/** Has V8 compile the functions of a script while it arrives, beside the page's own thread, not one by one as they run. */
const COMPILE_AHEAD = '//# allFunctionsCalledOnLoad\n';

/**
 * Cuts the script that starts an exported web build into parts that the browser compiles side by side. The data layer
 * comes first, in small parts, and is at work while those of the screens are compiled.
 *
 * The parts only define modules: what runs them stands in tiny scripts. Such a script is at the bottom of every stack, and
 * each error that is thrown and caught at the start has the browser read it once more.
 */
export function startInParts(folder) {
  const page = join(folder, 'index.html');
  const html = readFileSync(page, 'utf8');
  const [sharedTag = '', shared] =
    html.match(/<script src="([^"]*\/__common-\w+\.js)" defer><\/script>/) ?? [];
  const [tag, address] = html.match(/<script src="([^"]*\/index-\w+\.js)" defer><\/script>/);
  const file = join(folder, address);
  const code = readFileSync(file, 'utf8');

  const { modules, calls } = readBundle(code);
  const dataRoot = modules.find(({ text }) => DATA_MARK.test(text));
  const [startApp, ...prepare] = calls.toReversed();
  const data = withImports([...prepare.map(idOfCall), dataRoot.id], modules);

  function defining(some, count, priority) {
    return inParts(some, count).map((part) => {
      const name = `start-${createHash('md5').update(part).digest('hex')}.js`;
      const named = (path) => path.replace(/index-\w+\.js$/, name);
      writeFileSync(named(file), COMPILE_AHEAD + part);
      return `<script src="${named(address)}" fetchpriority="${priority}" defer></script>`;
    });
  }
  const tags = [
    ...defining(
      modules.filter(({ id }) => data.has(id)),
      PARTS.data,
      'high',
    ),
    running(...prepare.toReversed(), `__r(${dataRoot.id});`),
    ...defining(
      modules.filter(({ id }) => !data.has(id)),
      PARTS.screens,
      'low',
    ),
    running(startApp, shared ? beforeLaterScripts(shared) : ''),
    ...fontTags(code),
  ];
  unlinkSync(file);
  writeFileSync(
    page,
    html.replace(sharedTag, '').replace(tag, () => tags.join('')),
  );
}

/** Metro begins each module on a line of its own and ends it with its id and imports. Then come the calls that run the first ones. */
function readBundle(code) {
  const modules = code
    .slice(0, code.search(/^__r\(/m))
    .split(/^(?=__d\(function)/m)
    .map((text) => {
      const [, id, written] = text.match(/\},(\d+),(\[[\d,nul]*\]|\{"[^]*\})\);\n$/);
      // Beside the ids stand the addresses of those that are loaded later.
      const { paths, ...imports } = JSON.parse(written);
      return { text, id: Number(id), imports: Object.values(imports) };
    });
  return { modules, calls: code.match(/^__r\(\d+\);$/gm) };
}

const idOfCall = (call) => Number(call.match(/\d+/));

function withImports(ids, modules) {
  const importsOf = new Map(modules.map(({ id, imports }) => [id, imports]));
  const found = new Set(ids);
  for (const id of found) importsOf.get(id)?.forEach((imported) => found.add(imported));
  return found;
}

function inParts(modules, count) {
  const size = modules.reduce((sum, { text }) => sum + text.length, 0) / count;
  const parts = Array.from({ length: count }, () => '');
  let length = 0;
  for (const { text } of modules) {
    parts[Math.floor(length / size)] += text;
    length += text.length;
  }
  return parts;
}

/** As a module, a script inside the page waits for its turn among the deferred ones. */
const running = (...calls) => `<script type="module">${calls.join('')}</script>`;

/** Expo has the page load what the later scripts share. The start needs none of it: it comes with the first of them. */
const beforeLaterScripts = (address) =>
  `{const load=__loadBundleAsync;globalThis.__loadBundleAsync=(path)=>load("${address}").then(()=>load(path))}`;

/** The fonts that the start names come beside its scripts, not once the first text needs them. */
const fontTags = (code) =>
  (code.match(/"\/assets\/[^"]+\.ttf"/g) ?? []).map(
    (address) => `<link rel="preload" href=${address} as="font" fetchpriority="low" crossorigin>`,
  );
