import { isRecord } from "@/common/isRecord";
import type { TextTable } from "../resources/types";

const REPEATS_THE_OTHERS = "COMPOSED";

const membersOf = (value: unknown) => (isRecord(value) ? Object.entries(value) : []);

/** Tables of texts only: anything else in them would show as an error on the screen. */
const toTextTable = (value: unknown): TextTable =>
  Object.fromEntries(
    membersOf(value).flatMap(([key, member]): [string, string | TextTable][] => {
      if (typeof member === "string") return [[key, member]];
      const table = toTextTable(member);
      return Object.keys(table).length > 0 ? [[key, table]] : [];
    }),
  );

/**
 * The text groups of a bundle, which lie in parts of sections whose names mean nothing here. The last
 * group of a name counts.
 */
export const filterAndTransformData = (answer: unknown): TextTable =>
  toTextTable(
    Object.fromEntries(
      membersOf(answer)
        .filter(([section]) => section !== REPEATS_THE_OTHERS)
        .flatMap(([, section]) => membersOf(section))
        .flatMap(([, part]) => membersOf(part))
        .filter(([, group]) => isRecord(group)),
    ),
  );
