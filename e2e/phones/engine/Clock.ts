import { setImmediate as promisesSettled } from 'node:timers/promises';

interface Timer {
  run(): void;
  at: number;
  every?: number;
}

/** An app that keeps setting timers of no length must not hold up the test for ever. */
const MOST_TIMERS_IN_A_WAIT = 2000;

/**
 * The phone's time. It stands still until a test lets it pass, and while a request runs. So a test runs
 * the same way on a busy machine, and does not really wait for the app's delays.
 */
export class Clock {
  /** Milliseconds since the phone was switched on. */
  elapsed = 0;
  private readonly switchedOn = Date.now();
  private readonly timers = new Map<number, Timer>();
  private readonly underWay = new Set<Promise<unknown>>();
  private lastId = 0;

  constructor(private readonly onThrown: (thrown: unknown) => void) {}

  now = () => this.switchedOn + Math.floor(this.elapsed);

  after(ms: number, run: () => void, every?: number) {
    this.timers.set(++this.lastId, { run, at: this.elapsed + ms, every });
    return this.lastId;
  }

  cancel = (id?: number) => void this.timers.delete(id ?? 0);
  cancelAll = () => this.timers.clear();

  /** Holds the clock until real work, such as a request, is done. */
  holdFor<Result>(work: Promise<Result>) {
    const release = () => this.underWay.delete(work);
    this.underWay.add(work);
    work.then(release, release);
    return work;
  }

  async pass(ms: number) {
    const end = this.elapsed + ms;
    await this.settle();
    for (let count = 0; count < MOST_TIMERS_IN_A_WAIT && this.runNextTimer(end); count++) await this.settle();
    this.elapsed = end;
  }

  private async settle() {
    await promisesSettled();
    while (this.underWay.size) {
      await Promise.allSettled(this.underWay);
      await promisesSettled();
    }
  }

  private runNextTimer(end: number) {
    const [due] = [...this.timers].filter(([, { at }]) => at <= end).sort(([, a], [, b]) => a.at - b.at);
    if (!due) return false;
    const [id, timer] = due;
    this.elapsed = Math.max(this.elapsed, timer.at);
    if (timer.every) timer.at = this.elapsed + timer.every;
    else this.timers.delete(id);
    try {
      timer.run();
    } catch (thrown) {
      this.onThrown(thrown);
    }
    return true;
  }
}
