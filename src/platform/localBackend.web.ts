/** The local back end answers under the page's own origin. */
export const localBackendAddress = () => '';
