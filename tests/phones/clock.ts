type Work = () => void;

/** Time that stands still while the app works, and then jumps to what is due: a busy machine changes nothing. */
export function createClock() {
  let now = 0;
  let ids = 0;
  const due = new Map<number, { at: number; work: Work }>();
  const underWay = new Set<Promise<unknown>>();

  function plan(work: Work, ms: number, id = (ids += 1)) {
    due.set(id, { at: now + Math.max(ms, 1), work });
    return id;
  }

  return {
    now: () => now,
    setTimeout: (work: (...values: unknown[]) => void, ms = 0, ...values: unknown[]) =>
      plan(() => work(...values), ms),
    setInterval(work: Work, ms = 0) {
      const repeat = () => {
        plan(repeat, ms, id);
        work();
      };
      const id = plan(repeat, ms);
      return id;
    },
    clear: (id: number) => void due.delete(id),

    /** No time passes until this has ended. */
    waitFor(work: Promise<unknown>) {
      const ending = work.finally(() => underWay.delete(ending));
      underWay.add(ending);
    },

    async pass(ms: number) {
      const end = now + ms;
      for (;;) {
        // Lets all promises go on that can.
        await new Promise(setImmediate);
        if (underWay.size) {
          await Promise.race(underWay);
          continue;
        }
        const [next] = [...due].sort(([, one], [, other]) => one.at - other.at);
        if (!next || next[1].at > end) break;
        const [id, { at, work }] = next;
        due.delete(id);
        now = at;
        work();
      }
      now = end;
    },
  };
}
