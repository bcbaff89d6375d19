import { abortAfter } from "@/common/abortAfter";
import { getBuildVariable } from "@/common/buildVariables";
import { clean } from "./clean";
import { isCrashCollectionEnabled, isEventCollectionEnabled } from "./collectionSwitches";
import type { SecretDigest } from "./SecretDigest";

export type Attributes = Record<string, string | SecretDigest>;

type AppRecord =
  | { kind: "event"; name: string; params: unknown }
  | { kind: "crash"; name: string; message: string; attributes: Attributes }
  | { kind: "log"; line: string }
  | { kind: "attributes"; attributes: Attributes };

const MOST_WAITING = 500;
const MOST_AT_ONCE = 100;
const DELAY_IN_MILLISECONDS = 500;
const LONGEST_DELIVERY = 15_000;

type WaitingRecord = AppRecord & { at: string };

let waiting: WaitingRecord[] = [];
let isPosting = false;

/**
 * Puts a record on its way, cleaned. It never throws and nobody waits for it. When too many
 * records wait, as without a connection, the oldest are lost.
 */
export const send = (record: AppRecord): void => {
  try {
    if (getBuildVariable("RECORDS_URL") === "" || !mayLeave(record)) return;
    keep([...waiting, { ...cleanMembers(record), at: new Date().toISOString() }]);
    if (!isPosting) setTimeout(postWaiting, DELAY_IN_MILLISECONDS);
    isPosting = true;
  } catch {
    // There is no other place to report that recording fails.
  }
};

const mayLeave = ({ kind }: AppRecord): boolean =>
  kind === "event" ? isEventCollectionEnabled() : isCrashCollectionEnabled();

const cleanMembers = (record: AppRecord): AppRecord =>
  Object.fromEntries(
    Object.entries(record).map(([key, member]) => [key, clean(member)]),
  ) as unknown as AppRecord;

const keep = (records: WaitingRecord[]) => {
  waiting = records.slice(-MOST_WAITING);
};

/** What can't be delivered waits until the next record comes. */
const postWaiting = async (): Promise<void> => {
  for (let batch = takeBatch(); batch.length > 0; batch = takeBatch()) {
    if (!(await post(batch))) {
      keep([...batch, ...waiting]);
      break;
    }
  }
  isPosting = false;
};

const takeBatch = (): WaitingRecord[] => {
  const allowed = waiting.filter(mayLeave);
  waiting = allowed.slice(MOST_AT_ONCE);
  return allowed.slice(0, MOST_AT_ONCE);
};

const post = async (records: WaitingRecord[]): Promise<boolean> => {
  try {
    const { status } = await abortAfter(LONGEST_DELIVERY, (signal) =>
      fetch(getBuildVariable("RECORDS_URL"), {
        method: "POST",
        headers: { "Content-Type": "application/json" },
        body: JSON.stringify({ records }),
        signal,
      }),
    );
    return status < 500;
  } catch {
    return false;
  }
};
