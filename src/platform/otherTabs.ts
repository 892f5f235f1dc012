/** A phone runs the app once: nobody else changes what the device stores. */
export function onChangeElsewhere(_listener: () => void) {}

/** Runs a task while no other tab runs one of this name. */
export const inOneTab = <Result>(_name: string, task: () => Promise<Result>) => task();
