import type { RecordedRequest } from "../../sandbox";
import { control } from "./harness";

/** What the services have been asked below a path, since the record was last emptied. */
export const getRequests = async (path: string): Promise<RecordedRequest[]> => {
  const requests: RecordedRequest[] = await control("GET", "requests");
  return requests.filter((request) => request.path.startsWith(path));
};

export const countRequests = async (path: string) => (await getRequests(path)).length;

export const waitForRequests = async (path: string, count = 1) => {
  while ((await countRequests(path)) < count) {
    await new Promise((resolve) => setTimeout(resolve, 200));
  }
};
