declare namespace NodeJS {
  interface Require {
    /** The address of a worker's script, which Metro builds from a module. */
    unstable_resolveWorker: (path: string) => string;
  }
}
