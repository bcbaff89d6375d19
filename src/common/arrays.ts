/**
 * Helpers that work on lists of any entry type and leave the given list unchanged.
 */
export function isPresentInArray<T>(list: readonly T[], value: unknown): value is T {
  return (list as readonly unknown[]).includes(value);
}

/**
 * Only null, undefined and missing entries take the default: length 3, [null, ""] and "-" give
 * ["-", "", "-"].
 */
export function transformArrayToLengthWithDefaults<T>(
  length: number,
  list: readonly (T | null | undefined)[],
  defaultElement: T,
): T[] {
  return Array.from({ length }, (_, index) => list[index] ?? defaultElement);
}

/** The groups, and the entries within them, keep the order of the list. */
export function groupBy<Entry>(
  list: readonly Entry[],
  getKey: (entry: Entry) => string,
): Map<string, Entry[]> {
  const groups = new Map<string, Entry[]>();
  for (const entry of list) {
    const key = getKey(entry);
    const group = groups.get(key);
    if (group) group.push(entry);
    else groups.set(key, [entry]);
  }
  return groups;
}
