type KeyOf<T> = Extract<keyof T, string>;

export function isKeyOfObject<T extends object>(table: T, key: PropertyKey): key is keyof T {
  return Object.hasOwn(table, key);
}

export function isValueOfObject<T extends object>(table: T, value: unknown): value is T[keyof T] {
  return Object.values(table).includes(value);
}

export function hasPropertyAndIsTruthy(record: object, key: string): boolean {
  return isKeyOfObject(record, key) && Boolean(record[key]);
}

export function getKeyByValue<T extends object>(table: T, value: unknown): KeyOf<T> | undefined {
  return getObjectKeys(table).find((key) => table[key] === value);
}

export function getObjectKeys<T extends object>(record: T): KeyOf<T>[] {
  return Object.keys(record) as KeyOf<T>[];
}

export function getObjectValues<T extends object>(record: T): T[KeyOf<T>][] {
  return Object.values(record);
}

export function getObjectEntries<T extends object>(record: T): [KeyOf<T>, T[KeyOf<T>]][] {
  return Object.entries(record) as [KeyOf<T>, T[KeyOf<T>]][];
}

/** Elements whose key or value isn't a text are left out; a later one with the same key wins. */
export function reduceToKeyValueRecord<T extends object>(
  list: readonly T[] | undefined,
  keyField: keyof T,
  valueField: keyof T,
): Record<string, string> {
  const entries = (list ?? []).flatMap((element) => {
    const key = element[keyField];
    const value = element[valueField];
    return typeof key === "string" && typeof value === "string" ? [[key, value] as const] : [];
  });
  return Object.fromEntries(entries);
}

/** Turns a table of names by code into the entries of a picker, sorted by name as in the language's dictionaries. */
export function transformObjectAndSort(
  record: Readonly<Record<string, string>> | undefined,
  language: string,
): { code: string; name: string }[] {
  const { compare } = new Intl.Collator(language);
  return Object.entries(record ?? {})
    .map(([code, name]) => ({ code, name }))
    .sort((a, b) => compare(a.name, b.name));
}

/** Drops empty members of records at every depth; lists keep all their elements. */
export function removeEmptyObjects<T>(value: T): T;
export function removeEmptyObjects(value: unknown): unknown {
  if (Array.isArray(value)) {
    return value.map((element) => removeEmptyObjects(element));
  }
  if (!isPlainObject(value)) {
    return value;
  }
  return Object.fromEntries(
    Object.entries(value)
      .map(([key, member]) => [key, removeEmptyObjects(member)] as const)
      .filter(([, member]) => !isEmpty(member)),
  );
}

/** Dates, files and other instances are values, not records. */
function isPlainObject(value: unknown): value is Record<string, unknown> {
  if (typeof value !== "object" || value === null) {
    return false;
  }
  const prototype = Object.getPrototypeOf(value);
  return prototype === null || Object.getPrototypeOf(prototype) === null;
}

function isEmpty(value: unknown): boolean {
  return (
    value === undefined ||
    value === null ||
    value === "" ||
    (isPlainObject(value) && Object.keys(value).length === 0)
  );
}
