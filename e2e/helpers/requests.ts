import type { RecordedRequest } from "../../sandbox";
import { control } from "./harness";
import { waitUntil } from "./waitUntil";

/** What the services have been asked below a path, since the record was last emptied. */
export const getRequests = async (path: string): Promise<RecordedRequest[]> => {
  const requests: RecordedRequest[] = await control("GET", "requests");
  return requests.filter((request) => request.path.startsWith(path));
};

export const countRequests = async (path: string) => (await getRequests(path)).length;

export const waitForRequests = (path: string, count = 1) =>
  waitUntil(async () => (await countRequests(path)) >= count);
