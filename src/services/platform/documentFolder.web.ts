/*
 * Keeps downloaded files as blobs in IndexedDB, and remembers in `sources` the object URLs made to
 * show them.
 */
import { createStore, get, set } from "idb-keyval";
import type * as phone from "./documentFolder";

const openFiles = () => createStore("documents", "files");
let files: ReturnType<typeof openFiles> | undefined;
const getFiles = () => {
  files ??= openFiles();
  return files;
};

const sources = new Map<string, string>();

export const getFSPrefix: typeof phone.getFSPrefix = () => "";

/** Files lie in the browser's database, together with their content type. */
export const documentFolder: typeof phone.documentFolder = {
  path: "documents",
  hasFile: async (path) => (await get(path, getFiles())) instanceof Blob,
  download: async (url, path) => {
    const response = await fetch(url);
    // `fetch` doesn't reject on a status such as 404, whose page would otherwise be stored as the
    // file.
    if (!response.ok) throw new Error(`The download ended with the status ${response.status}.`);
    await set(path, await response.blob(), getFiles());
    // The next `getSource` then makes a URL from the new blob instead of returning the old one.
    sources.delete(path);
  },
  getSource: async (path) => {
    const file = sources.has(path) ? undefined : await get<Blob>(path, getFiles());
    if (file) sources.set(path, URL.createObjectURL(file));
    return sources.get(path) ?? "";
  },
};
