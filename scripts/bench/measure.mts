/*
 * Measures the app in a browser and prints a table of medians, each against its aim. The names
 * asked for pick entries of `ROWS`; each entry repeats a measurement, reduces the runs to medians
 * and hands the worst figure or a ratio to `row`. A missed aim is only printed and does not change
 * the exit code.
 */
import { webBuild } from '../../backend/server/webBuild';
import { openAs } from '../../tests/world';

import type { Figures } from './figures.mjs';
import { firstContent, frames, GREETING, heap, shifts, taps } from './figures.mjs';
import { browser, serve } from './phone.mjs';
import { toABooking, toAnOrder } from './roads.mjs';

const RUNS = Number(process.env.RUNS ?? 7);
/**
 * The build's place comes first even when it is empty, so the names start at the second argument.
 */
const [, , blankBuild = '', ...asked] = process.argv;

/**
 * One run at a time, since runs side by side would compete for the processor and stretch each
 * other's times.
 */
async function inTurn<Run>(measure: () => Promise<Run>) {
  const runs: Run[] = [];
  while (runs.length < RUNS) runs.push(await measure());
  return runs;
}

/** For figures that are no times. */
const sideBySide = <Run,>(measure: () => Promise<Run>) => Promise.all(Array.from({ length: RUNS }, measure));

/**
 * Sorts the given array in place, so pass a fresh one. Of seven values it takes the fourth, of
 * four the third.
 */
const median = (values: number[]) => values.sort((one, other) => one - other)[Math.floor(values.length / 2)]!;

/**
 * Each figure gets its own median, so two figures of one result may stem from different runs.
 */
const mediansOf = <Run extends Figures>(runs: Run[]) =>
  Object.fromEntries(
    Object.keys(runs[0]!).map((name) => [name, median(runs.map((run) => run[name]!))]),
  ) as Run;

const inUnit = (unit: string, digits: number) => (figure: number) =>
  `${figure.toFixed(digits)} ${unit}`.trim();
const [ms, kB, MB, times, score] = [
  inUnit('ms', 0),
  inUnit('kB', 0),
  inUnit('MB', 1),
  inUnit('times', 2),
  inUnit('', 3),
];

const line = (name: string, figure: string, aim = '', verdict = '') =>
  console.log(`${name.padEnd(64)}${figure.padStart(11)}${aim.padStart(12)}  ${verdict}`.trimEnd());

function row(
  name: string,
  figure: number,
  aim: number,
  write: typeof ms,
  parts: Figures = {},
  writePart = write,
) {
  // A figure equal to its aim still meets it.
  line(name, write(figure), write(aim), figure > aim ? 'missed' : '');
  for (const [part, value] of Object.entries(parts)) line(`    ${part}`, writePart(value));
}

const worstOf = (figures: Figures) => Math.max(...Object.values(figures));

const ROWS: Record<string, () => Promise<void>> = {
  async start() {
    const blankApp = await serve(webBuild(blankBuild));
    const measure = async () => {
      const blank = await firstContent('Hello', (page) => page.goto(blankApp));
      const home = await firstContent(GREETING, (page) => openAs(page, 'plus'));
      return { blank: blank.time, home: home.time, bytes: home.bytes };
    };
    // The first visits fill the servers' caches.
    await measure();
    // With medians of 900 ms and 400 ms, the row shows 2.25 times, within the aim of 3.
    const { blank, home, bytes } = mediansOf(await inTurn(measure));
    const parts = { 'home tab': home, 'blank app': blank };
    row('First content of the home tab, slowed, against a blank app', home / blank, 3, times, parts, ms);
    row('Compressed JavaScript before it', bytes / 1000, 550, kB);
  },

  async taps() {
    const slowest: Figures = {};
    for (const [name, road] of Object.entries({ order: toAnOrder, booking: toABooking })) {
      const all = Object.entries(mediansOf(await inTurn(() => taps(road))));
      // The slowest three of each road are enough: the worst of all is among them.
      for (const [tap, time] of all.sort(([, one], [, other]) => other - one).slice(0, 3))
        slowest[`${name}: ${tap}`] = time;
    }
    row('Slowest tap until the next paint, slowed', worstOf(slowest), 200, ms, slowest);
  },

  async frames() {
    const longest = mediansOf(await inTurn(frames));
    row('Longest frame', worstOf(longest), 50, ms, longest);
  },

  async shift() {
    const byTab = mediansOf(await sideBySide(shifts));
    row('Layout shift on opening a tab', worstOf(byTab), 0.05, score, byTab);
  },

  async heap() {
    const { early, late } = mediansOf(await sideBySide(heap));
    const parts = { 'after two': early / 1e6, 'after twenty': late / 1e6 };
    row('Heap after twenty rounds, against after two', late / early, 1.2, times, parts, MB);
  },
};

const chosen = asked.length ? asked : Object.keys(ROWS);
// Put this way round, the test also stops a `RUNS` that is not a number, as NaN fails every
// comparison.
if (!(RUNS >= 1) || !chosen.every((name) => name in ROWS)) {
  console.error(`RUNS is a number from 1 on, and the rows are: ${Object.keys(ROWS).join(', ')}.`);
  process.exit(1);
}
line(`Medians of ${RUNS} runs; "slowed" is a processor slowed four times`, 'measured', 'aim');
for (const name of chosen) await ROWS[name]!();
await browser.close();
// The local servers are still listening and would keep the process alive.
process.exit();
