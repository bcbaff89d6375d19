import type { ReactNode } from "react";
import { createListeners } from "@/common/createListeners";

let sheets: ReadonlyMap<string, ReactNode> = new Map();
const changes = createListeners();

const replaceSheets = (newSheets: typeof sheets) => {
  sheets = newSheets;
  changes.notify();
};

/** The sheets that screens have handed to the host, the newest last. */
export const handedSheets = {
  get: () => sheets,
  subscribe: changes.subscribe,
  set: (id: string, sheet: ReactNode) => replaceSheets(new Map(sheets).set(id, sheet)),
  remove: (id: string) => replaceSheets(new Map([...sheets].filter(([other]) => other !== id))),
};
