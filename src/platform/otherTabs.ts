/** A phone runs the app once: nobody else changes what the device stores. */
export function onChangeElsewhere(_listener: () => void) {}

/** Looks for what another tab may just have written. */
export const lookForOthers = (look: () => Promise<boolean>) => look();

/** Runs a task while no other tab runs one of this name. */
export const inOneTab = <Result>(_name: string, task: (hasWaited: boolean) => Promise<Result>) => task(false);
