/** For tests: a copy of a record in which the field with a path such as "items.0.code" holds another value. */
export function changeField<Value>(record: Value, path: string, value?: unknown): Value {
  const copy = structuredClone(record);
  const names = path.split(".");
  const last = names.pop() ?? "";
  const holder = names.reduce<unknown>((part, name) => Reflect.get(Object(part), name), copy);
  if (!Reflect.has(Object(holder), last)) throw new Error(`The record has no field "${path}".`);
  Reflect.set(Object(holder), last, value);
  return copy;
}

/** For tests: the paths of a record's fields, however deep they stand; of a list only those of its first entry. */
export const listFields = (record: unknown): string[] =>
  Object.entries(Array.isArray(record) ? record.slice(0, 1) : Object(record)).flatMap(
    ([name, value]) =>
      typeof value === "object"
        ? [name, ...listFields(value).map((path) => `${name}.${path}`)]
        : [name],
  );
