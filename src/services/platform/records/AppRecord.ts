export type AppRecord =
  | { kind: "event"; name: string; params: unknown }
  | { kind: "crash"; name: string; message: string; attributes: Record<string, string> }
  | { kind: "log"; line: string }
  | { kind: "attributes"; attributes: Record<string, string> };
