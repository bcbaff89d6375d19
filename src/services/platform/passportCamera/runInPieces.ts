/**
 * Short enough to answer a tap at once. Android goes on only with its next frame, so that with shorter pieces
 * most of the time would be spent waiting.
 */
const PIECE_IN_MILLISECONDS = 30;

/** Lets the screen have its turn between the pieces of a long piece of work, which ends when nobody needs it. */
export const runInPieces = async <Result>(
  work: Generator<void, Result>,
  isNeeded: () => boolean,
): Promise<Result | undefined> => {
  while (isNeeded()) {
    const end = performance.now() + PIECE_IN_MILLISECONDS;
    do {
      const { done, value } = work.next();
      if (done) return value;
    } while (performance.now() < end);
    await new Promise((resolve) => setTimeout(resolve, 0));
  }
  return undefined;
};
