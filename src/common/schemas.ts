import { isRecord } from "./isRecord";

/**
 * Reads a value that came from outside. Gives the value itself when all of it fits, a copy without the
 * optional fields that don't, and nothing when something is missing that its readers can't do without.
 *
 * For stored and received records that are kept as they are. Hundreds of them are read at each start, so
 * nothing is copied without need, and unlisted fields are left alone.
 */
export type Schema<Value> = (value: unknown) => Value | undefined;

export type Fitting<Of> = Of extends Schema<infer Value> ? Value : never;

type Fields = Record<string, Schema<unknown>>;

type RecordOf<Ensured extends Fields, Optional extends Fields> = {
  [Name in keyof Ensured]: Fitting<Ensured[Name]>;
} & { [Name in keyof Optional]?: Fitting<Optional[Name]> | null };

export const text: Schema<string> = (value) => (typeof value === "string" ? value : undefined);

export const filledText: Schema<string> = (value) => text(value) || undefined;

export const amount: Schema<number> = (value) => (typeof value === "number" ? value : undefined);

export const flag: Schema<boolean> = (value) => (typeof value === "boolean" ? value : undefined);

/** Counts as set when present and neither false, zero nor empty. */
export const mark: Schema<boolean | number | string> = (value) =>
  flag(value) ?? amount(value) ?? text(value);

/** Fits only as a whole, since the place of an entry often tells what it belongs to. */
export const listOf =
  <Entry>(readEntry: Schema<Entry>): Schema<Entry[]> =>
  (value) => {
    if (!Array.isArray(value)) return undefined;
    let list: Entry[] = value;
    for (let index = 0; index < value.length; index += 1) {
      const entry: unknown = value[index];
      const fitting = readEntry(entry);
      if (fitting === undefined) return undefined;
      if (fitting === entry) continue;
      if (list === value) list = [...value];
      list[index] = fitting;
    }
    return list;
  };

/**
 * For lists that are read by position: an entry that doesn't fit leaves an empty one in its place. Only
 * where all fields of an entry are optional; otherwise the list fits only as a whole.
 */
export const placesOf = <Entry>(readEntry: Schema<Entry>): Schema<Entry[]> =>
  listOf((value) => readEntry(value) ?? readEntry({}));

export const filledListOf = <Entry>(readEntry: Schema<Entry>): Schema<Entry[]> => {
  const readList = listOf(readEntry);
  return (value) => {
    const list = readList(value);
    return list?.length ? list : undefined;
  };
};

export function recordOf<Ensured extends Fields, Optional extends Fields = Record<never, never>>(
  ensured: Ensured,
  optional?: Optional,
): Schema<RecordOf<Ensured, Optional>> {
  const names = [...Object.keys(ensured), ...Object.keys(optional ?? {})];
  const readers = [...Object.values(ensured), ...Object.values(optional ?? {})];
  const countOfEnsured = Object.keys(ensured).length;

  return (value) => {
    if (!isRecord(value)) return undefined;
    let record = value;
    for (let index = 0; index < names.length; index += 1) {
      const name = names[index] as string;
      const field = value[name];
      const isOptional = index >= countOfEnsured;
      if (isOptional && (field === undefined || field === null)) continue;
      const fitting = (readers[index] as Schema<unknown>)(field);
      if (fitting !== undefined && fitting === field) continue;
      if (fitting === undefined && !isOptional) return undefined;
      if (record === value) record = { ...value };
      record[name] = fitting;
    }
    return record as RecordOf<Ensured, Optional>;
  };
}
