/** A phone runs the app once: nobody else changes what the device stores. */
export function onChangeElsewhere(_listener: () => void) {}

/** Runs a task while no other tab runs one. */
export const inOneTab = <Result>(task: () => Promise<Result>) => task();
