// Runs in the measured page, before the scripts of the page itself.

const observe = (type, onEntry, options) =>
  new PerformanceObserver((list) => list.getEntries().forEach(onEntry)).observe({ type, ...options });

/** When a text that begins like this is first painted, and the bytes of the scripts that had come by then. */
function watchFirstContent(beginning) {
  const search = document.createExpression(`//div[starts-with(text(), "${beginning}")]`);
  const asking = new MutationObserver(() => {
    if (!search.evaluate(document).iterateNext()) return;
    asking.disconnect();
    // The browser tells no time for a text that fades in, but it does for a dot in the same picture.
    document.body.insertAdjacentHTML(
      'beforeend',
      '<p elementtiming="dot" style="position: fixed; top: 0">.</p>',
    );
  });
  asking.observe(document, { childList: true, subtree: true });

  bench.firstContent = new Promise((resolve) =>
    observe('element', ({ renderTime: time }) => {
      const bytes = performance
        .getEntriesByType('resource')
        .filter(({ initiatorType, responseEnd }) => initiatorType === 'script' && responseEnd <= time)
        .reduce((sum, { encodedBodySize }) => sum + encodedBodySize, 0);
      resolve({ time, bytes });
    }),
  );
}

/** Each touch with the time from the finger to the next picture. The browser reports none that took under 16 ms. */
const touches = [];
observe(
  'event',
  ({ interactionId, startTime, duration }) => interactionId && touches.push({ startTime, duration }),
  { durationThreshold: 16 },
);
const slowestTouch = (from, until = Infinity) =>
  Math.max(
    0,
    ...touches
      .filter(({ startTime }) => startTime >= from && startTime < until)
      .map(({ duration }) => duration),
  );

/** How far things have moved since the last call. What moves just after a tap counts too. */
let shift = 0;
observe('layout-shift', ({ value }) => (shift += value));
function takeShift() {
  const taken = shift;
  shift = 0;
  return taken;
}

/** Starts to note the longest time between two pictures in `bench.longestFrame`. */
function watchFrames() {
  let last;
  bench.longestFrame = 0;
  requestAnimationFrame(function next(now) {
    bench.longestFrame = Math.max(bench.longestFrame, now - (last ?? now));
    last = now;
    requestAnimationFrame(next);
  });
}

/** Resolves once the page has drawn what it had to and has time to spare. */
const atRest = () =>
  new Promise((resolve) => requestAnimationFrame(() => requestIdleCallback(resolve, { timeout: 2000 })));

const bench = { watchFirstContent, slowestTouch, takeShift, watchFrames, atRest };
globalThis.bench = bench;
