/** Whether a value is present: absent, null, false, "" and 0 are not; everything else is. */
export function isTruthy<T>(value: T): value is Exclude<T, null | undefined | false | "" | 0> {
  return isTruthyOrZero(value) && value !== 0;
}

export function isTruthyOrZero<T>(value: T): value is Exclude<T, null | undefined | false | ""> {
  return value !== undefined && value !== null && value !== false && value !== "";
}
