/**
 * Runs in every page. Inside the app, which has a header of its own, it hides the site's. In the app's frame it tells the
 * app what a web view would find out by itself, and leaves it to the app to go on to another page.
 */
export const reporter = `
(() => {
  const page = document.documentElement;
  const { url, posts } = page.dataset;
  const isFramed = parent !== window;
  page.classList.toggle('in-app', isFramed || 'ReactNativeWebView' in window);
  const tell = (report) => parent.postMessage(report, location.origin);
  const leave = (address, form) => {
    const to = new URL(address, url).href;
    if (isFramed) tell({ type: 'left', url: to, form });
    else location.assign(to.replace(/^https?:\\/\\//, '/site/web/'));
  };
  window.ReactNativeWebView ??= { postMessage: (data) => tell({ type: 'posted', data }) };

  addEventListener('load', () => {
    if (isFramed) tell({ type: 'loaded', url, title: document.title });
    if (posts) window.ReactNativeWebView.postMessage(posts);
  });
  addEventListener('click', (event) => {
    const link = event.target.closest('a');
    if (!link) return;
    event.preventDefault();
    leave(link.getAttribute('href'));
  });
  addEventListener('submit', (event) => {
    if (!isFramed) return;
    event.preventDefault();
    leave(url, Object.fromEntries(new FormData(event.target)));
  });
})();`;
