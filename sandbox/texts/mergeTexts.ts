import type { TextGroup } from "../../src/services/backend/content/localizationRecords";

/** Adds texts to a table and replaces those that it has already, at every depth. */
export const mergeTexts = (texts: TextGroup, changes: TextGroup): TextGroup => {
  const merged = { ...texts };
  for (const [key, change] of Object.entries(changes)) {
    const present = merged[key];
    merged[key] =
      typeof change === "object" && typeof present === "object"
        ? mergeTexts(present, change)
        : change;
  }
  return merged;
};
