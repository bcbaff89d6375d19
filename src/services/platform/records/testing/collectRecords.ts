import { setCrashCollectionEnabled } from "../collectionSwitches";

type SentRecord = Record<string, unknown> & { kind: string };

/**
 * For tests with fake timers: switches crash collection on, answers in place of the collector and
 * returns a function that resolves with all records that have left the app so far.
 */
export const collectRecords = (answer: () => number = () => 200) => {
  const sent: SentRecord[] = [];
  void setCrashCollectionEnabled(true);
  jest.spyOn(globalThis, "fetch").mockImplementation(async (_address, request) => {
    const status = answer();
    if (status === 200) sent.push(...JSON.parse(String(request?.body)).records);
    return new Response(null, { status });
  });

  return async () => {
    await jest.advanceTimersByTimeAsync(1000);
    return sent;
  };
};
