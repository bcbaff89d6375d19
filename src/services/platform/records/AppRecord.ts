import type { SecretDigest } from "./SecretDigest";

export type Attributes = Record<string, string | SecretDigest>;

export type AppRecord =
  | { kind: "event"; name: string; params: unknown }
  | { kind: "crash"; name: string; message: string; attributes: Attributes }
  | { kind: "log"; line: string }
  | { kind: "attributes"; attributes: Attributes };
