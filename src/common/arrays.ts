export function isPresentInArray<T>(list: readonly T[], value: unknown): value is T {
  return (list as readonly unknown[]).includes(value);
}

export function transformArrayToLengthWithDefaults<T>(
  length: number,
  list: readonly (T | null | undefined)[],
  defaultElement: T,
): T[] {
  return Array.from({ length }, (_, index) => list[index] ?? defaultElement);
}
