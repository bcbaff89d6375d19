/** For `fetch`, which phones let wait for a dead connection for good. */
export async function abortAfter<T>(
  milliseconds: number,
  run: (signal: AbortSignal) => Promise<T>,
): Promise<T> {
  const patience = new AbortController();
  const timer = setTimeout(() => patience.abort(), milliseconds);
  try {
    return await run(patience.signal);
  } finally {
    clearTimeout(timer);
  }
}
