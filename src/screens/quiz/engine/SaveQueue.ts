type FollowUp = () => void;

/** Saves one state at a time. What is asked for meanwhile shares the next save, which carries the newest state. */
export class SaveQueue {
  private waiting: FollowUp[] = [];
  /** Until nothing waits any more. */
  running?: Promise<void>;
  /** Something changed that no save has carried yet. */
  isBehind = false;
  /** Whether the last save failed. */
  private hasFailed = false;

  constructor(
    private readonly save: () => Promise<void>,
    private readonly callbacks: { onSaved: () => void; onFailed: () => void },
  ) {}

  /** The follow-up runs after the save that carries the present state, and not at all if that one fails. */
  add(followUp: FollowUp) {
    this.waiting.push(followUp);
    this.running ??= this.run();
  }

  /** Saves until nothing is left to save, or until that fails. Tells whether everything is saved. */
  async settle() {
    await this.running;
    while (this.isBehind) {
      this.add(() => {});
      await this.running;
      if (this.hasFailed) return false;
    }
    return true;
  }

  private async run() {
    while (this.waiting.length) {
      const followUps = this.waiting;
      this.waiting = [];
      // What changes from here on is not in this save.
      this.isBehind = false;
      try {
        await this.save();
        this.hasFailed = false;
        for (const followUp of followUps) followUp();
        this.callbacks.onSaved();
      } catch {
        this.isBehind = true;
        this.hasFailed = true;
        this.callbacks.onFailed();
      }
    }
    this.running = undefined;
  }
}
