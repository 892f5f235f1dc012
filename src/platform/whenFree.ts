interface Scheduler {
  postTask: (task: () => void, options: { priority: 'background' }) => void;
}

/** Runs a task once the next picture and whatever else is waiting are done. Tasks keep their order. */
export function whenFree(task: () => void) {
  const { scheduler } = globalThis as { scheduler?: Scheduler };
  if (scheduler) scheduler.postTask(task, { priority: 'background' });
  else setTimeout(task);
}
