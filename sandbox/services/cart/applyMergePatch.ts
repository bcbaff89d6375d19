import { isRecord } from "../../../src/common/isRecord";

/** A JSON merge patch: null removes, objects are merged, everything else replaces. */
export const applyMergePatch = (target: unknown, patch: unknown): unknown => {
  if (!isRecord(patch)) return patch;
  const merged = { ...(isRecord(target) && target) };
  for (const [field, change] of Object.entries(patch)) {
    if (change === null) delete merged[field];
    else merged[field] = applyMergePatch(merged[field], change);
  }
  return merged;
};
