import { isRecord } from "@/common/isRecord";

type Fields = Record<string, unknown>;

/**
 * What others have written, with the fields on it that were changed here since both had the same.
 * Without such changes it gives the others' record itself.
 */
export function mergeFields(
  base: Fields,
  own: Fields,
  others: Fields,
  merge = (_base: unknown, ownValue: unknown, _others: unknown) => ownValue,
): Fields {
  const merged = { ...others };
  for (const name of new Set([...Object.keys(base), ...Object.keys(own)])) {
    if (own[name] !== base[name]) merged[name] = merge(base[name], own[name], others[name]);
  }
  const isChanged = Object.keys(merged).some((name) => merged[name] !== others[name]);
  return isChanged ? merged : others;
}

/** The same for a record of slices, field by field. */
export const mergeSlices = (base: Fields, own: Fields, others: Fields): Fields =>
  mergeFields(base, own, others, (baseSlice, ownSlice, othersSlice) =>
    isRecord(baseSlice) && isRecord(ownSlice) && isRecord(othersSlice)
      ? mergeFields(baseSlice, ownSlice, othersSlice)
      : ownSlice,
  );

/** The same for a list, entry by entry. What either side has removed stays removed. */
export function mergeLists<Entry>(
  base: readonly Entry[],
  own: readonly Entry[],
  others: readonly Entry[],
  getID: (entry: Entry) => unknown,
): readonly Entry[] {
  if (own === base) return others;
  if (others === base) return own;

  const byID = (list: readonly Entry[]) => new Map(list.map((entry) => [getID(entry), entry]));
  const [baseByID, ownByID, othersByID] = [byID(base), byID(own), byID(others)];

  const kept = own.flatMap((entry) => {
    const id = getID(entry);
    const othersEntry = othersByID.get(id);
    if (othersEntry === undefined) return baseByID.has(id) ? [] : [entry];
    return baseByID.get(id) === entry ? [othersEntry] : [entry];
  });
  const added = others.filter((entry) => {
    const id = getID(entry);
    return !ownByID.has(id) && !baseByID.has(id);
  });
  return [...kept, ...added];
}
