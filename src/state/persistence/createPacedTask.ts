import { createSignal } from "@/common/createSignal";

/** The work takes at most a fifth of the time, however long it lasts. */
const REST_AFTER_WORK = 4;
const LONGEST_REST = 1000;

/**
 * Does the work once for all calls that come while it waits for its turn: after an earlier run and a rest.
 * An urgent call ends the rest.
 */
export function createPacedTask(work: () => Promise<void>) {
  let previous = Promise.resolve();
  let next: Promise<void> | undefined;
  let rest = createSignal();
  rest.settle();

  async function run(): Promise<void> {
    await previous;
    await rest.promise;
    next = undefined;
    rest = createSignal();
    const start = Date.now();
    try {
      await work();
    } finally {
      const pause = (Date.now() - start) * REST_AFTER_WORK;
      setTimeout(rest.settle, Math.min(pause, LONGEST_REST));
    }
  }

  return (isUrgent: boolean): Promise<void> => {
    if (isUrgent) rest.settle();
    if (!next) {
      next = run();
      previous = next.catch(() => {});
    }
    return next;
  };
}
