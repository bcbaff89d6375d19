import { isRecord } from "@/common/isRecord";
import { loadContentClient } from "@/services/backend/content/loadContentClient";
import { createAppAsyncThunk } from "../createAppAsyncThunk";
import type { AvailableTariffs } from "./SystemState";

const skipBadEntries = (list: unknown) => (Array.isArray(list) ? list.filter(isRecord) : undefined);

/** Rejects what holds no lists at all, so that the stored ones stay. */
const readTariffs = (answer: unknown): AvailableTariffs => {
  if (isRecord(answer) && ("tariffs" in answer || "compartments" in answer)) {
    return {
      ...answer,
      tariffs: skipBadEntries(answer.tariffs),
      compartments: skipBadEntries(answer.compartments),
    };
  }
  throw new Error("The answer holds no tariffs.");
};

/** What is on sale now. */
export const checkTariffs = createAppAsyncThunk("system/checkTariffs", async () => {
  const contentClient = await loadContentClient();
  return readTariffs(await contentClient.getApicarriageavailableTariffs());
});
