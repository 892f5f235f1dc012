// Runs in the measured page, before the scripts of the page itself.

/** Resolves with the time at which a text that the selector finds is first on the screen. */
const paintOf = (selector) =>
  new Promise((resolve) => {
    // The browser tells the time for elements that ask for it before they are painted.
    const ask = () => {
      for (const element of document.querySelectorAll(selector))
        element.setAttribute('elementtiming', selector);
    };
    new MutationObserver(ask).observe(document, { childList: true, subtree: true });
    new PerformanceObserver((list) => {
      const painted = list.getEntries().find(({ identifier }) => identifier === selector);
      if (painted) resolve(painted.renderTime);
    }).observe({ type: 'element', buffered: true });
  });

/** The blank app's text, or the name of a product. */
const firstContent = paintOf('[data-testid="hello"], [data-testid^="product-"]').then((time) => {
  const scripts = performance
    .getEntriesByType('resource')
    .filter(({ initiatorType, responseEnd }) => initiatorType === 'script' && responseEnd <= time);
  return { time, scripts: scripts.reduce((sum, { encodedBodySize }) => sum + encodedBodySize, 0) };
});

/** From the next touch to the first picture with what it asked for. */
const answerToTouch = (selector) =>
  new Promise((resolve) => {
    const onTouch = ({ timeStamp }) => paintOf(selector).then((time) => resolve(time - timeStamp));
    addEventListener('pointerdown', onTouch, { capture: true, once: true });
  });

/** The longest time between two pictures, until `stopWatching` is called. */
let isWatching = true;
const stopWatching = () => (isWatching = false);
const longestFrame = () =>
  new Promise((resolve) => {
    let longest = 0;
    let last = performance.now();
    requestAnimationFrame(function next(now) {
      longest = Math.max(longest, now - last);
      last = now;
      if (isWatching) requestAnimationFrame(next);
      else resolve(longest);
    });
  });

globalThis.bench = { firstContent, answerToTouch, longestFrame, stopWatching };
