import type { SimplifiedLanguageCodes } from "../languages";

export type TextTable = { [key: string]: string | TextTable };

/** Text tables by namespace. */
export type Namespaces = Record<string, TextTable>;

/**
 * Interface texts are needed by every screen, reference texts (names of codes) by some, the others by the
 * steps of a check-in or of a purchase.
 */
export type TextKind = "interface" | "reference" | "checkIn" | "purchase";

export type BuiltInTexts = Record<
  SimplifiedLanguageCodes,
  Record<TextKind, () => Promise<Namespaces>>
>;
