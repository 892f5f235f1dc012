/** A browser gets the newest version by loading the page anew. */
export function openStorePage() {
  window.location.reload();
}
