import { wait } from "@/common/wait";

const STARTS_PER_TURN = 10;

/**
 * Works on all entries side by side, but starts only a few at a time, so that hundreds of them
 * don't hold up the screen.
 */
export async function mapInTurns<Entry, Result>(
  entries: readonly Entry[],
  work: (entry: Entry) => Promise<Result>,
): Promise<Result[]> {
  const running: Promise<Result>[] = [];
  for (const [index, entry] of entries.entries()) {
    if (index > 0 && index % STARTS_PER_TURN === 0) await wait(0);
    running.push(work(entry));
  }
  return Promise.all(running);
}
