/** An app on a phone has nothing to reload. */
export const askBeforeReload = () => () => {};
