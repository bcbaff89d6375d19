/*
 * Fetches the tariffs and compartments on sale and reduces the answer to known fields. An answer
 * without either list makes the thunk reject.
 */
import { recordOf, text } from "@/common/schemas";
import { loadContentClient } from "@/services/backend/content/loadContentClient";
import { entriesOf } from "@/services/entriesOf";
import { createAppAsyncThunk } from "../createAppAsyncThunk";
import type { AvailableTariffs } from "./SystemState";

const readProducts = entriesOf(
  "checkTariffs",
  recordOf({}, { name: text, cmsKey: text, apiKey: text }),
);
const readLists = recordOf({}, { tariffs: readProducts, compartments: readProducts });

/** Rejects what holds no lists at all, so that the stored ones stay. */
const readTariffs = (answer: unknown): AvailableTariffs => {
  const lists = readLists(answer);
  // One list is enough, and the test is for the key, not for entries. With `compartments: 1`
  // beside a proper `tariffs` list, only the tariffs are returned.
  if (lists && ("tariffs" in lists || "compartments" in lists)) return lists;
  throw new Error("The answer holds no tariffs.");
};

/** What is on sale now. */
export const checkTariffs = createAppAsyncThunk("system/checkTariffs", async () => {
  const contentClient = await loadContentClient();
  return readTariffs(await contentClient.getApicarriageavailableTariffs());
});
