/** For tests: a copy of a record in which one field, told by its path as "items.0.code", holds another value. */
export function changeField<Value>(record: Value, path: string, value?: unknown): Value {
  const copy = structuredClone(record);
  const names = path.split(".");
  const last = names.pop() ?? "";
  const holder = names.reduce<unknown>((part, name) => Reflect.get(Object(part), name), copy);
  if (!Reflect.has(Object(holder), last)) throw new Error(`The record has no field "${path}".`);
  Reflect.set(Object(holder), last, value);
  return copy;
}
