const LONGEST_WAIT = 30_000;
const PAUSE = 100;

/** For what no locator can wait for; gives up after the same time as a locator. */
export const waitUntil = async (isTrue: () => boolean | Promise<boolean>) => {
  const end = Date.now() + LONGEST_WAIT;
  while (!(await isTrue())) {
    if (Date.now() > end) {
      const failure = new Error(`Waited ${LONGEST_WAIT / 1000} seconds in vain`);
      // The line to show is the journey's.
      Error.captureStackTrace(failure, waitUntil);
      throw failure;
    }
    await new Promise((resolve) => setTimeout(resolve, PAUSE));
  }
};
